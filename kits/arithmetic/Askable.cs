namespace Tovana.Modules.Common.Trovik._7th.MathOperation;

/// <summary>Something that the child is asked to tap. It shines as long as it waits, and the hand and the robot know of it.</summary>
public abstract class Askable : ClickableObject, IKnowsNextMoves
{
    private Tween? _swelling;

    /// <summary>The light around it.</summary>
    public SpriteRenderer? stroke;

    public bool IsAsked
    {
        get;
        set
        {
            field = value;
            _swelling?.Kill();
            if (stroke is null)
                return;
            stroke.Node.IsSwitchedOn = value;
            _swelling = value ? stroke.Node.ScaleTo(1.03f, 0.5f).From(Vector3.One).BackAndForth() : null;
        }
    }

    public override bool CanClick(PointerEvent pointer) =>
        IsAsked && Interact.Above(Node) is null or { CanInteractAndNotInteracting: true } && base.CanClick(pointer);

    // What is never asked for takes no touch from what lies below it.
    protected override void SetUpCollider() { }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => CanClick(new PointerEvent()) ? [new Move.Tap(Node)] : [];

    /// <summary>Makes the light, hidden at first, and the area to touch.</summary>
    /// <param name="touch">The area to touch, when it is larger than the thing.</param>
    public void Outline(Vector2 size, int order, float radius = 20, Vector2? touch = null)
    {
        var halo = Things.Halo(size.X, size.Y, radius);
        stroke = Node.Picture(halo, Vector2.Zero, order: order);
        stroke.Node.IsSwitchedOn = false;
        Node.Add<BoxCollider>(box => (box.Size, box.IsTrigger) = (touch ?? size, true));
    }
}
