namespace Tovana.Contents.Coding.C0364;

/// <summary>A question: a card shows a little of the animal, and the rover comes and asks.</summary>
public sealed class QuizStep : Component
{
    private const float CardSeconds = 1, ComeSeconds = 0.7f, FadeSeconds = 0.5f, JoySeconds = 0.7f, GoneSeconds = 3, MapSeconds = 1, NearSize = 1.25f, ToBoardSeconds = 0.6f, OutOfSight = 1300, BelowTheScreen = -840;

    public SkeletonRenderer rover = null!;
    public SpriteRenderer card = null!;
    public Node yes = null!, no = null!;
    public C0364_Tree map = null!;
    public ParticleSystem right = null!;

    /// <summary>Where each question is asked.</summary>
    public IReadOnlyDictionary<int, Node> places = new Dictionary<int, Node>();

    /// <summary>Where a card is shown from near, before it hangs on its board.</summary>
    private static readonly Vector3 s_middle = new(0, 110, 0);

    private static readonly PictureFilter s_light = PictureFilter.Outline(Colors.Yellow, 12);

    private Vector3 _stand, _board;
    private Renderer? _praised;

    /// <summary>Which node of the tree it is at.</summary>
    public int Question { get; private set; }

    protected override void OnCreate()
    {
        (_stand, _board) = (rover.Node.LocalPosition, card.Node.LocalPosition);
        card.Node.IsSwitchedOn = map.Node.IsSwitchedOn = false;
        rover.Node.LocalPosition = _stand with { Y = BelowTheScreen };
        GoTo(QuestionTree.Root);
    }

    /// <summary>With the first question about an animal the map comes, then the card appears, and the rover drives in while it goes to its board.</summary>
    public async Task Enter(C0364_AnimalData animal, int question, CancellationToken token)
    {
        rover.Node.LocalPosition = _stand with { Y = BelowTheScreen };
        rover.State.Set(0, "walk", loop: true);
        if (question != Question)
        {
            VaskScreenshotFadeout.From(Node).StartFade(() => GoTo(question), fadeDuration: FadeSeconds);
            await Wait.Seconds(FadeSeconds, token);
        }
        if (question == QuestionTree.Root)
        {
            SoundLoader.PlaySfxFromKey(C0364_SoundKey.mn417_touchon_1);
            map.Node.ExFadeActive(true, MapSeconds);
            await Wait.Seconds(MapSeconds, token);
        }
        var clue = ClueCards.Of(animal, question);
        (card.Sprite, card.Color) = (new Sprite(clue) { PixelsPerUnit = 1 }, Color.White);
        Game.Tweens.Kill(card.Node);
        card.Node.IsSwitchedOn = true;
        card.Node.MoveLocalTo(_board, ToBoardSeconds).From(s_middle).After(CardSeconds).Ease(Ease.InOutQuad);
        card.Node.ScaleTo(1, ToBoardSeconds).From(new Vector3(NearSize)).After(CardSeconds).Ease(Ease.InOutQuad);
        card.Node.PopUp(CardSeconds);
        SoundLoader.PlaySfxFromKey(C0364_SoundKey.c0562_open_3);
        await rover.Node.MoveLocalTo(_stand, ComeSeconds).After(CardSeconds).Finished(token);
        rover.State.Set(0, "idle", loop: true);
    }

    /// <summary>The button shines until the rover has left.</summary>
    public void Praise(Node button)
    {
        _praised = button.Find<Renderer>();
        _praised?.Filter = s_light;
        button.Pulse(1.25f);
        right.PlayOnce(button.Position);
        card.FadeTo(0, CardSeconds);
    }

    /// <summary>One sees that it was right. Then the map shows the branch, and the rover drives off: to the left for "yes", to the right for "no".</summary>
    public async Task Leave(int node, CancellationToken token)
    {
        await Wait.Seconds(JoySeconds, token);
        var side = QuestionTree.IsYes(node) ? -1 : 1;
        map.OnLine(node);
        SoundLoader.PlaySfxFromKey(QuestionTree.IsOnLand(node) ? C0364_SoundKey.ls611_descent_3 : C0364_SoundKey.c0361_03_shipmove04);
        rover.Skeleton.ScaleX = side;
        rover.State.Set(0, "walk", loop: true);
        await rover.Node.MoveLocalTo(_stand with { X = side * OutOfSight }, GoneSeconds).Ease(Ease.InQuad).Finished(token);
        rover.Skeleton.ScaleX = 1;
        _praised?.Filter = null;
    }

    public void GoTo(int question)
    {
        Question = question;
        foreach (var (node, place) in places)
            place.IsSwitchedOn = node == question;
    }
}
