using Tovana.Contents.Math.MN407.Scripts;

namespace Tovana.Contents.Math.MN407;

/// <summary>Five waters with one to five fish, and a hook for each.</summary>
[SoundsOf(typeof(FishingStage))]
public sealed class MN407Scene : Lecture
{
    private const float HookY = 225, HooksApart = 240, BelowHooks = -135, Waters = 1400;

    private static readonly string[] s_fish = ["fish", "blue fish", "green fish", "pink fish", "purple fish"];

    private static readonly Backdrop[] s_waters = [Backdrops.UnderWater, Backdrops.UnderWater.At(Daytime.Evening), Backdrops.UnderWater, Backdrops.UnderWater.At(Daytime.Night), Backdrops.UnderWater];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x3FA7C9));
        foreach (var (water, i) in s_waters.Select(static (water, i) => (water, i)))
            scene.Stage<MN407_Stage>(stage =>
            {
                water.AddTo(stage.Node);
                Vector2[] places = [.. Game.Current.Random.Shuffle(Arrange.Row(i + 1, HooksApart))];
                for (var number = 1; number <= i + 1; number++)
                {
                    stage.ropeList.Add(MN407Hook.Add(stage.Node, number, places[number - 1] + new Vector2(0, HookY)));
                    stage.fishList.Add(Fish(stage.Node, number, of: i + 1));
                }
            });
    }

    /// <summary>Odd ones swim above even ones, and each has its own stretch of water: nobody hides another's number.</summary>
    private static MN407Fish Fish(Node stage, int number, int of)
    {
        var (isAbove, place) = (number % 2 == 1, (number - 1) / 2);
        var stretch = Waters / (isAbove ? (of + 1) / 2 : of / 2);
        var at = new Vector2(((place + 0.5f) * stretch) - (Waters / 2), isAbove ? -175 : -412);
        var fish = MN407Fish.Add(stage, s_fish[number - 1], number, at, (stretch - MN407Fish.Width - 20) / 2, (60 + (number * 12)) * (number % 2 == 0 ? -1 : 1));
        fish.highest = BelowHooks;
        return fish;
    }
}
