using Tovana.Contents.Math.MN604.Scripts;

namespace Tovana.Contents.Math.MN604;

/// <summary>The treasures of a princess and a fairy: up to ten of a kind, and at last sixteen.</summary>
public sealed class MN604Scene : HandWritingScene
{
    private const int InRow = 5;
    private const float Step = 100, Touchable = 90;

    private static readonly Vector2 s_box = new(-340, -235), s_pad = new(365, -75), s_friend = new(-340, -45), s_answer = new(365, 350);

    private static readonly ParticleSettings s_twinkle = Particles.Twinkle with { Area = new(MN604_Box.Width - 90, MN604_Box.Height - 110), Size = (50, 110), Bursts = [new(0, 9), new(0.2f, 8), new(0.45f, 8), new(0.7f, 8)] };
    private static readonly (int Count, Picture Jewel, string Friend, string Question, string Task, string Praise)[] s_rounds =
    [
        (5, Pictures.Get("gem stone"), "princess", MN604_SoundKey.kr_mn604_na3_01, MN604_SoundKey.kr_mn604_fch2_02, MN604_SoundKey.kr_mn604_fch2_04),
        (9, Pictures.Get("ring"), "princess", MN604_SoundKey.kr_mn604_na3_02, MN604_SoundKey.writeIt, MN604_SoundKey.allThere),
        (7, Pictures.Get("gem stone").Tint(Colors.Pink), "princess", MN604_SoundKey.kr_mn604_na3_03, MN604_SoundKey.writeIt, MN604_SoundKey.kr_mn604_fch2_04),
        (10, Pictures.Get("crown"), "fairy", MN604_SoundKey.kr_mn604_na3_04, MN604_SoundKey.writeIt, MN604_SoundKey.allThere),
        (7, Pictures.Get("gem stone").Tint(Colors.Green), "fairy", MN604_SoundKey.kr_mn604_na3_05, MN604_SoundKey.writeIt, MN604_SoundKey.kr_mn604_fch2_04),
        (16, Pictures.Get("star"), "fairy", MN604_SoundKey.kr_mn604_na3_06, MN604_SoundKey.writeIt, MN604_SoundKey.allThere),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, s_rounds.Max(static round => round.Count));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MN604_ShareData, StageBase>(Code);
        Backdrops.DressingRoom.AddTo(scene.Share.Node);
        scene.Share.box = MN604_Box.Add(scene.Share.Node, s_box);
        foreach (var round in s_rounds)
            scene.Stage<MN604_Stage>(stage =>
            {
                (stage.questionKey, stage.taskKey, stage.praiseKey) = (round.Question, round.Task, round.Praise);
                stage.character = stage.Node.Figure(Guests.Get(round.Friend), s_friend, 1.12f, order: 1);
                stage.jewelArr = [.. Enumerable.Range(0, round.Count).Select(i => stage.Node.Picture(round.Jewel, s_box + PlaceOf(i, round.Count), round.Count > 10 ? 82 : 104, order: 20).Node)];
                foreach (var jewel in stage.jewelArr)
                    jewel.Area(new(Touchable));
                stage.answerJewel = Sign(stage.Node, "?", Colors.Purple);
                stage.answerNumber = Sign(stage.Node, $"{round.Count}", Colors.Green);
                stage.handWrite = stage.Node.HandWrite(s_pad);
                stage.twinkle = new Node("twinkle", stage.Node) { LocalPosition = new(s_box, 0) }.Effect(s_twinkle, order: 25);
                stage.stageClear = new Node("sparkles", stage.Node) { LocalPosition = new(s_box, 0) }.Effect(Particles.Clear);
            });
    }

    /// <summary>In rows of five, around the middle of the box.</summary>
    private static Vector2 PlaceOf(int jewel, int count)
    {
        var rows = (count + InRow - 1) / InRow;
        return new Vector2((jewel % InRow) - 2, ((rows - 1) / 2f) - (jewel / InRow)) * new Vector2(Step, rows > 3 ? 79 : 116);
    }

    private static Node Sign(Node stage, string text, Color color)
    {
        var card = Things.Card(text, color, 150, 150);
        return stage.Picture(card, s_answer, order: 30).Node;
    }
}
