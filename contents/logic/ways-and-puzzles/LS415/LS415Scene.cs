namespace Tovana.Contents.Logic.LS415;

/// <summary>A path of planks through an orchard. Its holes want blocks of different widths.</summary>
[SoundsOf(typeof(RoadTrip))]
public sealed class LS415Scene : Lecture
{
    private static readonly (float[] Widths, int[] Loose, float[] Strays, string Fruit, RoadTalk Talk)[] s_rounds =
    [
        ([220, 110], [1, 0], [], "blueberries",
            new(LS415_SoundKey.hole1, LS415_SoundKey.task1, "", LS415_SoundKey.whole1, LS415_SoundKey.found1)),
        ([100, 160, 230], [2, 0, 1], [], "pear",
            new(LS415_SoundKey.hole2, LS415_SoundKey.task2, "", LS415_SoundKey.whole2, LS415_SoundKey.found2)),
        ([190, 110], [2, 1, 0], [340], "cherries",
            new(LS415_SoundKey.hole3, LS415_SoundKey.task3, "", LS415_SoundKey.whole3, LS415_SoundKey.found3)),
        ([150, 220, 100], [1, 0, 3, 2], [290], "grapes",
            new(LS415_SoundKey.hole4, LS415_SoundKey.task4, "", LS415_SoundKey.whole4, LS415_SoundKey.found4)),
        ([100, 160, 100, 220], [3, 0, 1, 2], [], "red apple",
            new(LS415_SoundKey.hole5, LS415_SoundKey.task5, "", LS415_SoundKey.whole5, LS415_SoundKey.found5)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, LS415Canvas, StageBase>(Code);
        scene.Share.land = Backdrops.Orchard.AddTo(scene.Share.Node).FadesInto(Daytime.Evening).Follow();
        scene.Share.mainCharacter = scene.Share.Node.Figure(Cast.Zerodavi, new(-1100, RoadPieces.Top), order: 26);
        FillingBasket.Give(scene.Share.mainCharacter, height: 180);
        (scene.Share.helloKey, scene.Share.stepKey) = (LS415_SoundKey.hello, LS415_SoundKey.lm403_01_walking);
        foreach (var round in s_rounds)
        {
            float[] widths = [.. round.Widths, .. round.Strays];
            scene.Road(round.Talk with { Why = (block, hole) => widths[block] > widths[hole] ? LS415_SoundKey.too_wide : LS415_SoundKey.too_narrow }, stage =>
            {
                stage.BrokenRoad(RoadLook.Wood, SideBySide(round.Widths), round.Loose, [.. round.Strays.Select(static width => Block(0, width))]);
                stage.Reward(Pictures.Get(round.Fruit), height: 150);
            });
        }
    }

    private static Shape[] SideBySide(float[] widths)
    {
        var left = -widths.Sum() / 2;
        return [.. widths.Select(width => Block((left += width) - width, width))];
    }

    private static Shape Block(float left, float width) => Shape.Box(new(left, -RoadPieces.Thickness / 2, width, RoadPieces.Thickness));
}
