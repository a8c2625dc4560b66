namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>A button of the coding panel. It is pale while there is nothing to press it for.</summary>
public sealed class CodingButton : ClickableObject
{
    private const float Pressed = 0.9f, Paleness = 0.4f;

    private bool _isInteractable = true;

    public SpriteRenderer? Picture { get; private set; }

    /// <summary>Whether its own script runs. It is pale then, and silent: it does already what the child wants of it.</summary>
    public bool IsAtWork
    {
        get;
        set
        {
            field = value;
            Interactable = !value;
        }
    }

    /// <summary>The key of why it can't be pressed yet, or null where the task says enough.</summary>
    public Func<string?> WhyPale { get; set; } = static () => null;

    /// <summary>Whether it also counts while a script runs.</summary>
    public bool isForShow;

    public bool Interactable
    {
        get => _isInteractable;
        set
        {
            _isInteractable = value;
            Picture?.Color = Color.White.WithAlpha(value ? 1 : Paleness);
        }
    }

    public static CodingButton Add(Node parent, Picture picture, Vector2 at, float height, int order = 0)
    {
        var renderer = parent.Picture(picture, at, height, order);
        // A narrow picture is as easy to touch as a wide one.
        renderer.Node.Area(new(MathF.Max(renderer.Size.X, height), height));
        return renderer.Node.Add<CodingButton>(button => button.Picture = renderer);
    }

    public override bool CanClick(PointerEvent pointer) => Interactable && (isForShow || Interact.Above(Node) is null or { CanInteractAndNotInteracting: true }) && base.CanClick(pointer);

    /// <summary>A pale one says no, and the child hears once more what there is to do first.</summary>
    public override void OnPointerClick(PointerEvent pointer)
    {
        if (Interactable)
        {
            base.OnPointerClick(pointer);
        }
        else if (!IsAtWork && Node.FindAbove<ShareData>()?.currentStageData is StageBase { Interact: { CanInteractAndNotInteracting: true } gate } stage)
        {
            gate.ClickInteraction();
            Node.SayNo();
            if (WhyPale() is { } why)
                SoundLoader.PlayFromKey(why);
            else
                stage.AskAgain();
        }
    }

    protected override void OnClickContents(PointerEvent pointer)
    {
        Interact.Above(Node)?.ClickInteraction();
        Node.Pulse(Pressed);
    }
}
