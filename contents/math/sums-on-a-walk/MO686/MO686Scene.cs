namespace Tovana.Contents.Math.MO686;

/// <summary>Bimo walks through the autumn wood, and something is taken away at each stop.</summary>
public sealed class MO686Scene : SumWalkScene
{
    private static readonly Backdrop s_wood = Backdrops.Meadow.In(Season.Autumn);

    protected override void Build() => Begin(new()
    {
        Signs = "-",
        VariesOnes = true,
        Color = Color.Rgb(0xE9943A),
        Place = s_wood,
        Way = WoodPath,
        Friends = [Cast.Bimo],
        Hello = MO686_SoundKey.kr_mo671_na7_01,
        Task = MO686_SoundKey.kr_mo686_na_01,
    });

    private static WalkPlace WoodPath => new(s_wood, Color.Rgb(0xC9B45A), Color.Rgb(0xE6CB98))
    {
        Mark = Pictures.Get("maple leaf"),
        Beside = [(Pictures.Get("evergreen tree"), 190), (Pictures.Get("mushroom"), 66), (Things.Bush(), 96), (Pictures.Get("evergreen tree"), 160), (Pictures.Get("chestnut"), 46), (Pictures.Get("evergreen tree"), 210)],
        Hurdles = [Pictures.Get("wood"), Pictures.Get("rock"), Pictures.Get("hedgehog"), Things.Bush()],
        Goal = (Pictures.Get("tent"), 230),
    };
}
