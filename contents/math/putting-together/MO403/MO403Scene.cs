using Tovana.Contents.Math.MO403.Scripts;
using Tovana.Modules.Fishbowls;

namespace Tovana.Contents.Math.MO403;

/// <summary>Four bowls on four tables, and two bags of fish for each.</summary>
public sealed class MO403Scene : Lecture
{
    private const float TableHeight = 420, TableTop = -180;

    private static readonly (Backdrop Where, Color Table, string[] Kinds, int[] Counts, string Sum)[] s_rounds =
    [
        (Backdrops.Room, Color.Rgb(0xE2B07A), ["fish", "purple fish"], [2, 1], MO403_SoundKey.kr_m_2na_12),
        (Backdrops.Classroom, Color.Rgb(0x9AD1B4), ["pink fish", "green fish"], [2, 2], MO403_SoundKey.kr_m_na_32),
        (Backdrops.Kitchen, Color.Rgb(0xF3B8A6), ["purple fish", "fish"], [1, 3], MO403_SoundKey.kr_m_na_34),
        (Backdrops.Garden.In(Season.Spring), Color.Rgb(0xC99A6B), ["green fish", "pink fish"], [3, 1], MO403_SoundKey.kr_m_2na_13),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3, 4];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xA9DFF5));
        foreach (var round in s_rounds)
            scene.Stage<MO403_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.task, stage.sum, stage.kinds) = (MO403_SoundKey.kr_m_2na_27_01, round.Sum, round.Kinds);
                stage.friend = stage.Node.Figure(Cast.Vovev, new(-330, -230), 1.25f, order: 5);
                stage.Node.Picture(Table(round.Table), new(0, TableTop - (TableHeight / 2)), TableHeight, order: 10);
                stage.vessel = MO403_Vessel.Add(stage.Node, new(0, -70), order: 20);
                stage.dragUnits = [.. round.Counts.Select((count, i) => MO403_DragUnit.Add(stage.Node, round.Kinds[i], count, i, new(i == 0 ? -480 : 480, -250), order: 30))];
                stage.conversation = new Node("total", stage.Node) { LocalPosition = new(-570, 230, 0) };
                var bubble = Things.SpeechBubble(230, 210, tail: 0.5f);
                stage.conversation.Picture(bubble, default, bubble.Size.Y, order: 40);
                stage.numberTotal = stage.conversation.Words("0", new(0, 20), 160, Colors.Ink, order: 41);
            });
    }

    private static Picture Table(Color color) => Picture.Draw($"fish table {color}", Backdrop.Width, TableHeight, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(Backdrop.Width, TableHeight))), color);
        p.Fill(Shape.Box(Rect.Around(new(0, (TableHeight / 2) - 8), new(Backdrop.Width, 16))), color.Lighter(0.35f));
        p.Fill(Shape.Box(Rect.Around(new(0, (-TableHeight / 2) + 20), new(Backdrop.Width, 40))), color.Darker(0.2f));
    });
}
