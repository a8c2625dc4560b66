namespace Tovana.Modules.Common.Trovik;

/// <content>What the script wants to hear of the child's answers.</content>
public partial class Trovik_StageSequence
{
    private Action<Trovik_Item>? _onTouch, _onTouchCorrect, _onBeginItemDrag, _onEndItemDrag, _onDragIncorrectDirectingStart, _onDragIncorrectDirectingEnd,
        _onItemInCorrectArea, _onItemOutCorrectArea;

    private Func<Trovik_Item, Task>? _onTouchCorrectAsync, _onTouchIncorrectAsync, _onDragIncorrectDirectingStartAsync;
    private Action<Trovik_Item, Trovik_Slot>? _onDragCorrectDirectingStart, _onDragCorrectDirectingEnd;
    private Func<Trovik_Item, Trovik_Slot, Task>? _onDragCorrectDirectingEndAsync;
    private Director? _touchDirector;
    private SuckDirector? _dropDirector;

    /// <summary>Any item is tapped.</summary>
    public Trovik_StageSequence SetOnTouch(Action<Trovik_Item>? call) => Set(out _onTouch, call);

    public Trovik_StageSequence SetOnTouchCorrect(Action<Trovik_Item>? call) => Set(out _onTouchCorrect, call);

    /// <summary>A right one is tapped. The child's next turn comes when this has ended.</summary>
    public Trovik_StageSequence SetOnTouchCorrectAsync(Func<Trovik_Item, Task>? call) => Set(out _onTouchCorrectAsync, call);

    /// <summary>A wrong one is tapped. The child's next turn comes when this has ended.</summary>
    public Trovik_StageSequence SetOnTouchIncorrectAsync(Func<Trovik_Item, Task>? call) => Set(out _onTouchIncorrectAsync, call);

    public Trovik_StageSequence SetOnBeginItemDrag(Action<Trovik_Item>? call) => Set(out _onBeginItemDrag, call);

    /// <summary>The child has let go of an item, and all that follows from it is done; a wrong one is on its way home.</summary>
    public Trovik_StageSequence SetOnEndItemDrag(Action<Trovik_Item>? call) => Set(out _onEndItemDrag, call);

    /// <summary>An item is dropped where it belongs, before the director.</summary>
    public Trovik_StageSequence SetOnDragCorrectDirectingStart(Action<Trovik_Item, Trovik_Slot>? call) => Set(out _onDragCorrectDirectingStart, call);

    public Trovik_StageSequence SetOnDragCorrectDirectingEnd(Action<Trovik_Item, Trovik_Slot>? call) => Set(out _onDragCorrectDirectingEnd, call);

    /// <summary>The same. Where others are missing, the child can bring the next one meanwhile, and that cuts off what is said.</summary>
    public Trovik_StageSequence SetOnDragCorrectDirectingEndAsync(Func<Trovik_Item, Trovik_Slot, Task>? call) => Set(out _onDragCorrectDirectingEndAsync, call);

    /// <summary>An item is dropped where it doesn't belong, before it flies home.</summary>
    public Trovik_StageSequence SetOnDragIncorrectDirectingStart(Action<Trovik_Item>? call) => Set(out _onDragIncorrectDirectingStart, call);

    /// <summary>The same; it stays where it was dropped, and can't be taken, until this has ended.</summary>
    public Trovik_StageSequence SetOnDragIncorrectDirectingStartAsync(Func<Trovik_Item, Task>? call) => Set(out _onDragIncorrectDirectingStartAsync, call);

    /// <summary>It is at home again.</summary>
    public Trovik_StageSequence SetOnDragIncorrectDirectingEnd(Action<Trovik_Item>? call) => Set(out _onDragIncorrectDirectingEnd, call);

    /// <summary>What the child carries comes near the first slot.</summary>
    public Trovik_StageSequence SetOnItemInCorrectArea(Action<Trovik_Item>? call) => Set(out _onItemInCorrectArea, call);

    /// <summary>It is far from it: when it is taken, or later.</summary>
    public Trovik_StageSequence SetOnItemOutCorrectArea(Action<Trovik_Item>? call) => Set(out _onItemOutCorrectArea, call);

    /// <summary>Shown with each item that is tapped.</summary>
    public Trovik_StageSequence RegisterDirector(Director? onTouch) => Set(out _touchDirector, onTouch);

    /// <summary>Takes each item into its slot.</summary>
    public Trovik_StageSequence RegisterDirector(SuckDirector? onCorrectDrop) => Set(out _dropDirector, onCorrectDrop);

    private Trovik_StageSequence Set<T>(out T field, T value)
    {
        field = value;
        return this;
    }
}
