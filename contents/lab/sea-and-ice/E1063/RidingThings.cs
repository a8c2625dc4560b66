namespace Tovana.Contents.Exp.E1063;

/// <summary>What comes by on the belt.</summary>
internal static class RidingThings
{
    private static readonly Picture[] s_corals = [.. new[] { "coral", "oyster" }.Select(Pictures.Get)], s_fish = [.. new[] { "fish", "tropical-fish" }.Select(Pictures.Get)];

    public static IReadOnlyList<Picture> Looks(eTrashType kind) => kind switch
    {
        eTrashType.plastic => Rubbish.Plastic,
        eTrashType.glass => Rubbish.Glass,
        eTrashType.can => Rubbish.Cans,
        eTrashType.coralreef => s_corals,
        _ => s_fish,
    };
}
