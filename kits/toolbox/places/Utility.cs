using Tovana.Common.Extensions.Selk;

namespace Tovana.Modules.Common.Selk;

/// <summary>Places on the screen, in the world and on a canvas, and other small things that kits need.</summary>
public static class Utility
{
    private const float ObjectDepth = 10;

    /// <summary>The four ways, in the order in which they are preferred.</summary>
    public static IReadOnlyList<EDirection> Directions { get; } = [EDirection.Up, EDirection.Down, EDirection.Left, EDirection.Right];

    public static Vector3 ConvertScreenToWorld(Vector2 screenPosition) => ConvertScreenToWorld(Game.Current.Screen.MainCamera, screenPosition);

    public static Vector3 ConvertScreenToWorld(Camera? camera, Vector2 screenPosition) => camera?.ScreenToWorld(screenPosition) ?? Vector3.Zero;

    public static Vector3 GetMouseCursorWorldPosition() => ConvertScreenToWorld(Game.Current.Input.Position);

    public static Vector2 GetWorldSize(Camera camera) => CameraUtils.WorldSize(camera);

    /// <summary>What the camera shows of the world.</summary>
    public static Rect GetWorldBoundRect(Camera? camera = null)
    {
        var shown = camera ?? Game.Current.Screen.MainCamera!;
        return Rect.Around(new(shown.Node.Position.X, shown.Node.Position.Y), GetWorldSize(shown));
    }

    /// <summary>Where on a canvas something of the world is seen, from the canvas's middle.</summary>
    public static Vector3 ConvertWorldToCanvasPosition(Camera camera, UiRect canvasTransform, Vector3 worldPosition) =>
        ConvertViewportToCanvasPosition(canvasTransform, camera.WorldToViewport(worldPosition));

    public static Vector3 ConvertViewportToCanvasPosition(UiRect? canvasTransform, Vector2 viewportPosition) =>
        canvasTransform is null ? Vector3.Zero : new(canvasTransform.Size * (viewportPosition - new Vector2(0.5f)), 0);

    /// <summary>The way from one point to another that fits best.</summary>
    public static EDirection CalculateLastDirection(Vector2 firstPoint, Vector2 secondPoint)
    {
        var way = secondPoint - firstPoint;
        return Directions.MaxBy(direction => Vector2.Dot(way, direction.ExToVector()));
    }

    /// <summary>Where something lies as seen from another: a side, or two at once.</summary>
    public static EDirection GetDirectionFromTo(Vector2 from, Vector2 to) =>
        (to.X > from.X ? EDirection.Right : to.X < from.X ? EDirection.Left : EDirection.None)
        | (to.Y > from.Y ? EDirection.Up : to.Y < from.Y ? EDirection.Down : EDirection.None);

    /// <summary>Moves a thing so that a side or corner of its collider lies on a place.</summary>
    public static void SetObjectPositionWithAnchor(Node? obj, Collider? collider, Vector3 position, EDirection anchor)
    {
        if (!obj.Alive() || !collider.Alive())
            return;
        var moved = new Vector2(position.X, position.Y) - collider.Bounds.Center - (anchor.ExToVector() * collider.Bounds.Size / 2);
        obj.Position = new(obj.Position.X + moved.X, obj.Position.Y + moved.Y, ObjectDepth);
    }

    /// <summary>Scales a thing that keeps looking to its side.</summary>
    public static Tween DoScaleRemainDirection(Node target, float targetScale, float duration, float initScale = 1)
    {
        var sides = VectorUtility.SignedUnit(target.LocalScale);
        target.LocalScale = sides * initScale;
        return target.ScaleTo(sides * targetScale, duration);
    }

    public static void SetSortingOrder(Node target, int order)
    {
        if (target.Find<Renderer>(Among.Active) is { } renderer)
            renderer.SortingOrder = order;
    }

    /// <summary>The highest node above a thing.</summary>
    public static Node? FindRootObject(Node? target)
    {
        while (target?.Parent is { } parent)
            target = parent;
        return target;
    }

    public static float GetGameObjectHalfSize(Node? go, float defaultRadius) => go?.Get<Collider>() is { } collider ? collider.Bounds.Width / 2 : defaultRadius;

    /// <summary>Shows other looks, and lets the collider fit them.</summary>
    public static void SetSpriteAndResizeCollider2D(SpriteRenderer renderer, Sprite sprite, bool isResizeCollider)
    {
        renderer.Sprite = sprite;
        if (isResizeCollider)
            ColliderUtility.ResizeCollider2DWithRendererSize(renderer.Node.Get<BoxCollider>(), renderer);
    }

    public static LectureHandGuide RepeatHandGuideClick(LectureHandGuide handGuide, int repeatCount, float clickDelay)
    {
        for (var i = 0; i < repeatCount; i++)
            handGuide.Click1().Delay(clickDelay);
        return handGuide;
    }

    /// <summary>The canvas that a thing lies on.</summary>
    public static UiRect? FindCanvasRectTransform(Node canvasObj) => canvasObj.FindAbove<Canvas>()?.Rect;

    /// <summary>The area in the world that a rectangle covers.</summary>
    public static Rect GetWorldRectFromRT(UiRect rectTransform)
    {
        var corners = rectTransform.WorldCorners;
        return new(corners[0].X, corners[0].Y, rectTransform.Size.X * rectTransform.Node.Scale.X, rectTransform.Size.Y * rectTransform.Node.Scale.Y);
    }

    /// <summary>How much a display must grow or shrink to fill the screen at one of its sides.</summary>
    public static float GetFitVideoScaleWithScreen(Vector2 displaySize)
    {
        var screen = Game.Current.Screen.Size;
        return displaySize.X > screen.X ? screen.X / displaySize.X : displaySize.X < screen.X ? screen.Y / displaySize.Y : 1;
    }

    public static void FitVideoDisplayRTScaleWithScreen(UiRect displayRT) => displayRT.Node.LocalScale = new(GetFitVideoScaleWithScreen(displayRT.Size));

    /// <summary>Tells on which sides a thing reaches beyond an area, and where it would touch the edge.</summary>
    public static bool CheckObjectOutOfBound(Node obj, Rect bound, ref EDirection outDirection, ref Vector3 fixedPosition)
    {
        if (obj.Find<BoxCollider>() is not { } collider)
            return false;
        var area = collider.Bounds;
        if (area.Left < bound.Left)
            (outDirection, fixedPosition.X) = (outDirection | EDirection.Left, bound.Left);
        if (area.Right > bound.Right)
            (outDirection, fixedPosition.X) = (outDirection | EDirection.Right, bound.Right);
        if (area.Bottom < bound.Bottom)
            (outDirection, fixedPosition.Y) = (outDirection | EDirection.Down, bound.Bottom);
        if (area.Top > bound.Top)
            (outDirection, fixedPosition.Y) = (outDirection | EDirection.Up, bound.Top);
        return true;
    }

    /// <summary>The celebration of this name, or null.</summary>
    public static LectureStateCompleteTemp? FindLectureStateCompleteTempWithName(string optionName) =>
        typeof(LectureStateCompleteTempType).GetProperty(optionName)?.GetValue(null) as LectureStateCompleteTemp;
}
