using Tovana.Contents.Math.MO514.Scripts;

namespace Tovana.Contents.Math.MO514;

/// <summary>Two castles in the sea with eight fish, who live in them in another way each time.</summary>
public sealed class MO514Scene : Lecture
{
    private const float Ground = -345, CastlesAt = 365, FishApart = 114;

    private static readonly (int First, int[] Cards, string Fish, Daytime Time, uint Roofs, uint OtherRoofs)[] s_rounds =
    [
        (3, [4, 5, 6], "fish", Daytime.Day, 0xF2695C, 0x8F6BDB),
        (2, [6, 4, 7], "blue fish", Daytime.Day, 0x3FB58F, 0xF08A3C),
        (4, [3, 5, 4], "fish", Daytime.Evening, 0x5B8DEF, 0xF27CA8),
        (3, [5, 3, 6], "blue fish", Daytime.Evening, 0xF08A3C, 0x3FB58F),
        (1, [8, 6, 7], "fish", Daytime.Night, 0x8F6BDB, 0x5B8DEF),
        (2, [5, 6, 7], "blue fish", Daytime.Day, 0xF27CA8, 0xF2695C),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x5CC3EA));
        scene.Stage<MO514_Intro>(BuildIntro);
        foreach (var round in s_rounds)
            scene.Stage<MO514_Stage>(stage =>
            {
                var others = EightFish.All - round.First;
                var fish = Animals.Get(round.Fish);
                Backdrops.UnderWater.At(round.Time).AddTo(stage.Node);
                stage.castleList = [MakeCastle(stage.Node, -1, round.First, fish, Color.Rgb(round.Roofs)), MakeCastle(stage.Node, 1, others, fish, Color.Rgb(round.OtherRoofs))];
                stage.eightFish = EightFish.Make(stage.Node, new(0, 368), fish);
                stage.boardObj = Number(stage.Node, EightFish.All, new(430, 368), 120);
                stage.quizItemObjList = stage.Node.NumberCards<BaseClickItem>(round.Cards, new(0, -435));
                (stage.answerIndexList, stage.askedSum) = ([others], $"{round.First} + ? = {EightFish.All}");
            });
    }

    private static void BuildIntro(MO514_Intro intro)
    {
        Backdrops.UnderWater.AddTo(intro.Node);
        intro.fishParant = new Node("shoal", intro.Node) { LocalPosition = new(-1900, 0, 0) };
        for (var i = 0; i < EightFish.All; i++)
            intro.fishList.Add(MakeFish(intro.fishParant, Animals.Get(i % 2 == 0 ? "fish" : "blue fish"), new(((i % 4) - 1.5f) * 320, i < 4 ? 20 : -240), 0.9f));
        intro.numberObj = Number(intro.Node, EightFish.All, new(0, 330), 240);
    }

    private static Castle MakeCastle(Node stage, int side, int count, SkeletonData fish, Color roofs)
    {
        var node = new Node($"castle with {count}", stage) { LocalPosition = new(side * CastlesAt, Ground, 0) };
        var gate = new Vector2(0, SandCastle.GateBottom + (SandCastle.GateHeight / 2));
        node.Picture(SandCastle.Inside, gate, order: 1);
        node.Picture(SandCastle.Make(roofs), Vector2.Zero, SandCastle.Height * 2, order: 30);
        node.Area(new(SandCastle.Width, SandCastle.Height), new(0, SandCastle.Height / 2));
        return node.Add<Castle>(castle =>
        {
            castle.growImage = node.Picture(SandCastle.Shine, gate, order: 32);
            castle.gate = [Wing(node, -1, gate.Y, roofs), Wing(node, 1, gate.Y, roofs)];
            castle.numImage = Number(node, count, new(0, 372), 130);
            castle.flagObj = node.Picture(SandCastle.Flag(count, roofs), new(side * 290, SandCastle.Height - 75), 360, order: 20).Node;
            castle.fishList = [.. Places(count).Select(place => MakeFish(node, fish, gate + place, count > 3 ? 0.43f : 0.54f))];
        });
    }

    private static Node Wing(Node castle, int side, float y, Color color)
    {
        var hinge = new Node("wing", castle) { LocalPosition = new(side * SandCastle.GateWidth / 2, y, 0) };
        var wing = hinge.Picture(SandCastle.Wing(color.Lighter(0.2f)), new(-side * SandCastle.GateWidth / 4, 0), SandCastle.GateHeight, order: 29);
        wing.Node.LocalScale = new(-side, 1, 1);
        return hinge;
    }

    /// <summary>Up to four in a row, up to two rows.</summary>
    private static IEnumerable<Vector2> Places(int count)
    {
        var above = count > 4 ? count / 2 : 0;
        for (var i = 0; i < count; i++)
            yield return i < above
                ? new((i - ((above - 1) / 2f)) * FishApart, 62)
                : new((i - above - ((count - above - 1) / 2f)) * (count > 3 ? FishApart : FishApart * 1.25f), above > 0 ? -56 : 0);
    }

    private static Fish MakeFish(Node parent, SkeletonData fish, Vector2 at, float size)
    {
        var node = parent.Figure(fish, at, size, order: 10).Node;
        return node.Add<Fish>(own => own.successParticlePrefab = node.Effect(Particles.Bubbles, order: 40));
    }

    private static Node Number(Node parent, int number, Vector2 at, float height) =>
        parent.Picture(Things.Card($"{number}", Colors.Orange, 200, 200), at, height, order: 62).Node;
}
