/*
 * Puts together a window from three layers, the inside, the friend and the wings in front, and
 * animates the wings and the friend separately. Add is the way to create one, since it fills the
 * two renderers that Open and MoveIn use. For the empty window LC603_Stage switches the friend off
 * first, opens the wings on an empty room, and calls MoveIn once the answer is right.
 */
namespace Tovana.Contents.Logic.LC603;

/// <summary>A window, and who lives behind it.</summary>
public sealed class LC603_Window : Component
{
    private const float Size = 0.62f, RiseSeconds = 0.5f;

    private static readonly Vector2 s_rise = new(0, 40);

    private SkeletonRenderer _wings = null!;

    public SkeletonRenderer Friend { get; private set; } = null!;

    public static LC603_Window Add(Node floor, SkeletonData friend, Vector2 at, Color color)
    {
        var window = new Node($"window of the {friend.Name}", floor) { LocalPosition = new(at, 0), LocalScale = new(Size) }.Add<LC603_Window>();
        // The group keeps the orders 10 and 20 below within this window, so they don't compete
        // with those of the wall or the cards.
        window.Node.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, 5));
        window.Node.Picture(OpeningWindow.Inside, Vector2.Zero, OpeningWindow.Height);
        // Wings and antennae want room, too.
        var whole = friend.ToPicture().Size;
        // The smaller factor wins, so that neither height nor width goes beyond its share: if the
        // height allowed 0.8 and the width 0.5, it would be 0.5.
        var size = MathF.Min(OpeningWindow.Height * 0.9f / whole.Y, OpeningWindow.Width * 0.8f / whole.X);
        window.Friend = window.Node.Figure(friend, new(0, 14 - (OpeningWindow.Height / 2)), size, order: 10);
        window._wings = window.Node.Figure(OpeningWindow.Make(color), Vector2.Zero, order: 20);
        return window;
    }

    public void Open() => _wings.State.Set(0, "open");

    /// <summary>Its friend comes up from below.</summary>
    public void MoveIn()
    {
        Friend.Node.IsSwitchedOn = true;
        // Lowered by 40 first and then moved up by the same 40, the friend ends exactly where Add
        // put it. Neither movement is awaited, so the caller goes on while it still rises.
        Friend.Node.LocalPosition -= new Vector3(s_rise, 0);
        Friend.Node.LocalScale = new(0.1f);
        Friend.Node.MoveBy(s_rise, RiseSeconds);
        Friend.Node.ScaleTo(1, RiseSeconds);
    }
}
