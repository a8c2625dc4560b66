namespace Tovana.Contents.Exp.E1063;

/// <summary>What comes by on the belt.</summary>
internal static class RidingThings
{
    private static readonly Picture[]
        s_plastic = [.. Rubbish.Plastic, .. MoreRubbish.Plastic], s_glass = [.. Rubbish.Glass, .. MoreRubbish.Glass], s_cans = [.. Rubbish.Cans, .. MoreRubbish.Cans],
        s_corals = [.. new[] { "coral", "oyster", "crab", "lobster", "octopus" }.Select(Pictures.Get)],
        s_fish = [.. new[] { "fish", "tropical-fish", "blowfish" }.Select(Pictures.Get), .. new[] { "green fish", "pink fish" }.Select(static name => Animals.Get(name).ToPicture())];

    public static IReadOnlyList<Picture> Looks(eTrashType kind) => kind switch
    {
        eTrashType.plastic => s_plastic,
        eTrashType.glass => s_glass,
        eTrashType.can => s_cans,
        eTrashType.coralreef => s_corals,
        _ => s_fish,
    };
}
