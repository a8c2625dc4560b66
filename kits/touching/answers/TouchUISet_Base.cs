namespace Tovana.Modules.Common.BrovanBase.DragAndTouch;

/// <summary>One of the pictures to choose from in a <see cref="TouchExampleGrop_Base"/>.</summary>
public class TouchUISet_Base : ClickableObject
{
    private bool _isBlocked;

    public TouchUISet_Base() => OnClick += (_, _) => TouchAction?.Invoke(Node);

    /// <summary>Told of a touch.</summary>
    protected Action<Node>? TouchAction { get; private set; }

    /// <summary>Whether it is the right one.</summary>
    public virtual bool ExampleAnswerState { get; set; }

    /// <summary>Where it stands.</summary>
    protected Vector3 InitPosition { get; private set; }

    public virtual void SetEventBlock(bool blockState) => _isBlocked = blockState;

    public virtual void SetTouchAction(Action<Node>? action) => TouchAction = action;

    public virtual void SetMovePos(Vector3 position) => InitPosition = position;

    public virtual void ResetMovePos() => Node.Position = InitPosition;

    public virtual void SetAlpha(float alpha) => Node.ExSetAlpha(alpha);

    public virtual void SetAlphaAni(float alpha, float seconds) => Node.ExFadeTo(alpha, seconds);

    public override bool CanClick(PointerEvent pointer) => !_isBlocked && base.CanClick(pointer);
}
