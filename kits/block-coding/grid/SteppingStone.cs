namespace Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;

/// <summary>A tile of the way. It swells under a finger that follows the way, so that one sees where that leads.</summary>
internal sealed class SteppingStone : Component, IPointerDown, IPointerEnter
{
    private const float Swollen = 1.2f, SwellSeconds = 0.7f;

    void IPointerDown.OnPointerDown(PointerEvent pointer) => Answer();

    void IPointerEnter.OnPointerEnter(PointerEvent pointer)
    {
        // A block that is carried over it isn't meant, nor a mouse that only passes.
        if (pointer.Dragged is null && Game.Input.Touches.Any(static touch => touch.Phase != TouchPhase.Ended))
            Answer();
    }

    private void Answer()
    {
        // A finger that comes down here also comes in.
        if (Interact.Above(Node) is not { CanInteractAndNotInteracting: true } || Game.Tweens.IsAnyPlaying(Node))
            return;
        SoundLoader.PlaySfxFromKey(Coding_SoundKey.TilePlaced);
        Node.Pulse(Swollen, SwellSeconds);
    }
}
