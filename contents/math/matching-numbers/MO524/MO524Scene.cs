using Tovana.Contents.Math.MO524.Scripts;

namespace Tovana.Contents.Math.MO524;

/// <summary>Six tables with four cards each; two and two make ten.</summary>
[SoundsOf(typeof(PairStage))]
public sealed class MO524Scene : Lecture
{
    private const int Ten = 10;
    private const float CardWidth = 230, CardHeight = 320, CardsApart = 265, CardsX = 130;

    private static readonly (Backdrop Place, uint Color, int[] Cards, string Hello)[] s_tables =
    [
        (Backdrops.Classroom, 0xE8705A, [9, 2, 1, 8], MO524_SoundKey.narr_0),
        (Backdrops.Garden, 0x4BB58A, [5, 5, 5, 5], MO524_SoundKey.InGarden),
        (Backdrops.Beach, 0x3D8BE0, [7, 3, 7, 3], MO524_SoundKey.AtBeach),
        (Backdrops.Castle, 0x8E6BE0, [4, 1, 6, 9], MO524_SoundKey.AtCastle),
        (Backdrops.SnowField, 0xF08A2E, [8, 1, 2, 9], MO524_SoundKey.InSnow),
        (Backdrops.Stage, 0xD6456A, [3, 8, 7, 2], MO524_SoundKey.OnStage),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 9);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBCD9F2));
        var bimo = scene.Share.Node.Figure(Cast.Bimo, new(-575, -470), 0.85f, order: 30);
        var bubble = Things.SpeechBubble(230, 190);
        var ten = scene.Share.Node.Picture(bubble, new(-530, 30), order: 30).Node;
        ten.Words("10", new(0, 4), 110, Color.Rgb(0xE8503A), order: 31);
        var stars = scene.Share.Node.Effect(Particles.Stars, order: 60);
        foreach (var table in s_tables)
            scene.Stage<MO524_Stage>(stage =>
            {
                table.Place.AddTo(stage.Node);
                stage.Node.Picture(s_table, new(CardsX, -360), order: 5);
                (stage.friend, stage.speechBubble, stage.cardDestoryParticle, stage.answer, stage.hello, stage.task) = (bimo, ten, stars, Ten, table.Hello, MO524_SoundKey.narr_3);
                stage.cards = [.. table.Cards.Zip(Arrange.Row(table.Cards.Length, CardsApart).ExShuffle(), (number, at) => Card(stage.Node, number, Color.Rgb(table.Color), at + new Vector2(CardsX, -60)))];
            });
    }

    private static PairCard Card(Node stage, int number, Color color, Vector2 at)
    {
        var node = new Node($"card {number}", stage) { LocalPosition = new(at, 0) };
        node.Area(new(CardWidth, CardHeight));
        var glow = node.Picture(s_glow, default, order: 9).Node;
        node.Picture(Face(number, color), default, CardHeight, order: 10);
        node.Words($"{number}", new(0, 70), 140, color.Darker(0.1f), order: 11);
        return node.Add<MO524_ClickItem>(card => (card.cardVal, card.cardSelectedImage) = (number, glow));
    }

    /// <summary>As many dots as the number says, and empty places up to five in a row.</summary>
    private static Picture Face(int number, Color color) => Picture.Draw($"card of {number} {color}", CardWidth, CardHeight, p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -4), new(CardWidth - 8, CardHeight - 14)), 32), color.Darker(0.25f));
        p.Fill(Shape.Box(Rect.Around(new(0, 4), new(CardWidth - 8, CardHeight - 14)), 32), color);
        p.Fill(Shape.Box(Rect.Around(new(0, 4), new(CardWidth - 32, CardHeight - 38)), 24), Color.Rgb(0xFFFDF6));
        for (var i = 0; i < 10; i++)
            p.Fill(Shape.Circle(new(((i % 5) - 2) * 37, -58 - (i / 5 * 40)), 14), i < number ? color : Color.Rgb(0xE6E1EC));
    });

    private static readonly Picture s_table = Picture.Draw("card table", 1160, 300, static p =>
    {
        var wood = Color.Rgb(0xC58F5C);
        foreach (var x in new[] { -470, 470 })
            p.Fill(Shape.Draw(o => o.Move(x - 24, 100).Line(x + 24, 100).Line(x + 16, -144).Line(x - 16, -144).Close()), wood.Darker(0.3f));
        p.Fill(Shape.Box(Rect.Around(new(0, 100), new(1150, 66)), 22), wood.Darker(0.18f));
        p.Fill(Shape.Box(Rect.Around(new(0, 112), new(1150, 48)), 20), wood);
    });

    private static readonly Picture s_glow = Picture.Draw("glow of a card", CardWidth + 50, CardHeight + 50, static p => p.Fill(Shape.Box(Rect.Around(default, new(CardWidth + 34, CardHeight + 34)), 46), Color.Rgb(0xFFE45C)));
}
