namespace Tovana.Modules.DragAndDrop.Core;

/// <summary>One ear for all <see cref="DraggableObject"/>s of a scene, and the gate to them.</summary>
public sealed class TouchAndDragSystem : Component
{
    public event Action<Node>? onClick, onTouchDown, onTouchUp, onDragStart, onDrag, onDragEnd;

    /// <summary>Told of a piece that the child lets go of, and the place below it, if there is one.</summary>
    public event Action<Node, Node?>? onTouchUpHit;

    /// <summary>That of the scene, which comes with the first question for it.</summary>
    public static TouchAndDragSystem Instance =>
        Game.Current.Scenes.Find<TouchAndDragSystem>() ?? new Node(nameof(TouchAndDragSystem)).Add<TouchAndDragSystem>();

    /// <summary>Whether the child may touch anything.</summary>
    public bool EnableSystem { get; set; }

    internal void Join(DraggableObject piece)
    {
        var node = piece.Node;
        piece.OnPress += () => onTouchDown?.Invoke(node);
        piece.OnBeginDragEvent += (_, _) => onDragStart?.Invoke(node);
        piece.OnDragEvent += (_, _) => onDrag?.Invoke(node);
        piece.OnRelease += () => onDragEnd?.Invoke(node);
        piece.Dropped += drop => LetGo(drop.Place);
        piece.Slipped += drop => LetGo(drop.Place);
        piece.Tapped += _ =>
        {
            if (!piece.UseOnlyClick)
                LetGo(null);
            onClick?.Invoke(node);
        };

        void LetGo(DropPlace? place)
        {
            // The gate may have closed while it was in the hand.
            if (!EnableSystem)
                return;
            onTouchUp?.Invoke(node);
            onTouchUpHit?.Invoke(node, place?.Node);
        }
    }
}
