using Tovana.Contents.Math.MO441.Scripts;

namespace Tovana.Contents.Math.MO441;

/// <summary>Three card games, in which two cards together make four.</summary>
public sealed class MO441Scene : Lecture
{
    private const int Answer = 4;
    private const float CardWidth = 250, CardHeight = 320, Apart = 300, Rows = 365;

    private static readonly (Backdrop Where, string Thing, int[] Cards, Color Color, string Task)[] s_games =
    [
        (Backdrops.Garden.In(Season.Summer), "strawberry", [3, 1, 2, 2], Colors.Pink, MO441_SoundKey.kr_m_na_07_03_01),
        (Backdrops.Beach, "spiral-shell", [1, 2, 3, 2], Colors.Orange, MO441_SoundKey.Beach),
        (Backdrops.NightSky, "star", [2, 1, 3, 3, 2, 1], Colors.Purple, MO441_SoundKey.Night),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE2A8));
        foreach (var game in s_games)
            scene.Stage<MO441_Stage>(stage =>
            {
                game.Where.AddTo(stage.Node);
                (stage.answer, stage.task) = (Answer, game.Task);
                stage.bimo = stage.Node.Figure(Cast.Bimo, new(-490, -470), 1.15f, order: 10);
                stage.bubble = Wish(stage.Node, game.Thing);
                var columns = game.Cards.Length / 2;
                stage.cards = [.. Arrange.Rows(game.Cards.Length, 2, new(Apart, Rows)).Select((at, i) =>
                    Card(stage.Node, game.Thing, game.Cards[i], i, at + new Vector2(columns == 3 ? 250 : 220, -75), game.Color))];
            });
    }

    /// <summary>How many things Bimo wants.</summary>
    private static Node Wish(Node stage, string thing)
    {
        var bubble = new Node("bubble", stage) { LocalPosition = new(-470, 265, 0) };
        var speech = Things.SpeechBubble(360, 230, tail: 0);
        bubble.Picture(speech, default, speech.Size.Y, order: 30);
        bubble.Words($"{Answer}", new(-70, 22), 170, Colors.Ink, order: 31);
        bubble.Picture(Pictures.Get(thing), new(75, 22), 120, order: 31);
        return bubble;
    }

    private static MO441_Card Card(Node stage, string thing, int count, int index, Vector2 at, Color color)
    {
        var card = new Node($"card {index + 1} with {count}", stage) { LocalPosition = new(at, 0) };
        var light = card.Picture(Things.Card("", Colors.Yellow, CardWidth + 34, CardHeight + 34), default, CardHeight + 66, order: 19).Node;
        card.Picture(Things.Card("", color, CardWidth, CardHeight), default, CardHeight + 32, order: 20);
        card.Words($"{count}", new(0, 52), 170, Colors.Ink, order: 21);
        foreach (var spot in Arrange.Row(count, 70))
            card.Picture(Pictures.Get(thing), spot + new Vector2(0, -90), 66, order: 21);
        card.Area(new(CardWidth, CardHeight));
        return card.Add<MO441_Card>(one => (one.cardVal, one.cardSelectedImage) = (count, light));
    }
}
