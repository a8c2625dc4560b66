using Tovana.Modules.Common.BrovanBase.ExpTween;

namespace Tovana.Modules.Common.BrovanBase;

/// <summary>
/// A big button that comes, waits until the child presses it, and goes again: to answer a call, to start a machine, to give a high five.
/// <c>await button.Press(Visit)</c> is a turn of its own.
/// </summary>
public sealed class FilmButton : Component, IKnowsNextMoves
{
    private ClickableObject _touch = null!;
    private string _sound = "";
    private bool _isPressed;

    private StageBase Stage => Node.FindAbove<StageBase>()!;

    private bool IsOpen => Node.IsActive && !_isPressed && Stage.Interact is { CanInteractAndNotInteracting: true };

    /// <param name="sound">What is heard when it is pressed.</param>
    public static FilmButton Add(Node parent, Picture picture, Vector2 at, float height, string sound, int order = 0)
    {
        var node = parent.Picture(picture, at, height, order).Node;
        node.IsSwitchedOn = false;
        return node.Add<FilmButton>(button => button._sound = sound);
    }

    /// <summary>A friend's open hand, for a high five.</summary>
    /// <param name="fur">The colour of the friend.</param>
    public static FilmButton HighFive(Node parent, Color fur, Vector2 at) => Add(parent, Paw(fur), at, 400, Mission_SoundKey.e0263_08_hifive);

    /// <summary>Comes, opens the child's turn, and ends with its press.</summary>
    public async Task Press(CancellationToken token)
    {
        _isPressed = false;
        Exp_TweenAni.ObjectShowTween(Node);
        Stage.OpenTurn();
        await Wait.Until(() => _isPressed, token);
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => IsOpen ? [new Move.Tap(Node)] : [];

    protected override void OnCreate()
    {
        _touch = Node.Add<ClickableObject>();
        _touch.ClickPredicate += (_, _) => IsOpen;
        _touch.OnClick += (_, _) => OnClick();
    }

    private static Picture Paw(Color fur) => Picture.Draw($"open hand {fur}", 380, 400, p =>
    {
        // A white edge keeps it apart from whoever holds it up.
        var hand = Shape.Ellipse(Rect.Around(new(0, -50), new(250, 240)));
        foreach (var (x, y) in new[] { (-125, 10), (-62, 110), (28, 125), (112, 72) })
            hand = hand.Add(Shape.Circle(new(x, y), 52));
        p.Stroke(hand, Color.White, 26);
        p.Solid(hand, fur, 12);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -55), new(150, 130))), fur.Lighter(0.5f));
        foreach (var (x, y) in new[] { (-125, 12), (-62, 112), (28, 127), (112, 74) })
            p.Fill(Shape.Circle(new(x, y), 26), fur.Lighter(0.5f));
    });

    private void OnClick()
    {
        _isPressed = true;
        Stage.Interact!.ClickInteraction();
        Stage.Interact.CanInteract = false;
        Stage.Hit();
        SoundLoader.PlaySfxFromKey(_sound);
        Exp_TweenAni.ObjectHideTween(Node);
    }
}
