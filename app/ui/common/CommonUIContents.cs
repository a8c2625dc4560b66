using Tovana.Common.Script.Manager.CommonUI.StageStateContent;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.CommonUI;

/// <summary>What lies over every lecture apart from its buttons: the marks of the stages, and a hand that shows where to tap.</summary>
public sealed class CommonUIContents : Component
{
    public const string CursorClockType1 = "click1", CursorClockType2 = "click2";

    private const float GrowSeconds = 1;

    private SkeletonGraphic _cursor = null!;

    /// <summary>The hand on a canvas, its fingertip on the node's place; those who need one of their own copy it.</summary>
    public Node UICursor { get; private set; } = null!;

    /// <summary>The same hand for the world.</summary>
    public Node WorldCursor { get; private set; } = null!;

    public StageState StageState { get; private set; } = null!;

    /// <summary>Lets the hand tap at a place, seen from the middle of the screen, until it is hidden.</summary>
    /// <param name="position">Where its fingertip is.</param>
    /// <param name="clickType">How it taps: once or twice at a time.</param>
    public void ShowClickCursor(Vector3 position, string clickType)
    {
        HideClickCursor();
        UICursor.LocalPosition = position;
        UICursor.LocalScale = Vector3.Zero;
        UICursor.IsSwitchedOn = true;
        var tap = _cursor.Skeleton.Data.Animations[clickType == CursorClockType2 ? 1 : 0].Name;
        UICursor.ScaleTo(1, GrowSeconds).Ease(Ease.OutElastic).OnComplete(() => _cursor.State.Set(0, tap, loop: true));
    }

    public void HideClickCursor()
    {
        Game.Tweens.Kill(UICursor);
        _cursor.State.Set(0, "idle", loop: true);
        UICursor.IsSwitchedOn = false;
    }

    protected override void OnCreate()
    {
        StageState = Node.Rect!.Box("StageState").Node.Add<StageState>();
        UICursor = new Node("CursorUI", Node);
        UICursor.Add<UiRect>().Size = Vector2.Zero;
        // It must not keep the child's finger from what it points at.
        _cursor = HandIn(UICursor).Add<SkeletonGraphic>(static hand => (hand.Data, hand.IsTarget) = (Things.HandFigure, false));
        _cursor.Rect.Size = Vector2.Zero;
        UICursor.IsSwitchedOn = false;
        WorldCursor = new Node("CursorWorld", Node, active: false);
        HandIn(WorldCursor).Add<SkeletonRenderer>(static hand => hand.Data = Things.HandFigure);
    }

    private static Node HandIn(Node cursor) =>
        new("Hand", cursor) { LocalPosition = new(Things.HandFigure.Bounds.Size * (new Vector2(0.5f) - Things.Fingertip), 0) };
}
