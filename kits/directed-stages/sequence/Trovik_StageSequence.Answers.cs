namespace Tovana.Modules.Common.Trovik;

/// <content>The child's turn: what it taps and carries, and whether that is right.</content>
public partial class Trovik_StageSequence : IKnowsNextMoves
{
    private readonly HashSet<Trovik_Item> _carried = [];
    private InteractionAttribute _mainInteraction;
    private int _correctMax = 1, _currentCorrect;
    private float _correctAreaRadius = 500;
    private bool _isAwaited;
    private bool? _isNear;

    /// <summary>Whether the child may go on while a tapped item is shown.</summary>
    public bool InterctableOnTouching { get; set; }

    private bool IsDone => _isAwaited && _currentCorrect >= _correctMax;

    private IEnumerable<Trovik_Item> ToTap => Items.Where(static item => item.Node.IsActive && item.Interactions.HasFlag(TrovikMultiInteractableObject.Interaction.Touch));

    private IEnumerable<Trovik_Item> RightToTap => _mainInteraction.HasFlag(InteractionAttribute.Touch) ? ToTap.Where(static item => item is { PairNum: > 0, Useable: true }) : [];

    public Trovik_StageSequence SetInteractionAttribute(InteractionAttribute mainInteraction) => Set(out _mainInteraction, mainInteraction);

    /// <summary>How many right answers are asked for.</summary>
    public Trovik_StageSequence SetCorrectMax(int correctMax) => Set(out _correctMax, correctMax);

    /// <summary>How near an item has to be for <see cref="SetOnItemInCorrectArea"/>.</summary>
    public Trovik_StageSequence SetCorrectAreaRadius(float radius) => Set(out _correctAreaRadius, radius);

    /// <summary>Begins to count anew, before the child is asked again.</summary>
    public Trovik_StageSequence ResetCorrectCount() => Set(out _currentCorrect, 0);

    /// <summary>The child may act, and is helped when it hesitates.</summary>
    public Trovik_StageSequence StartInteraction()
    {
        Stage.OpenTurn();
        return this;
    }

    public Trovik_StageSequence StopInteraction()
    {
        Stage.Interact!.CanInteract = false;
        Stage.NoReactionGuide?.StopDelayGuide();
        return this;
    }

    /// <summary>The child's turn, until it has given all right answers.</summary>
    /// <param name="task">The key of the line that asks for them, unless that was said before. The child may act with its first word.</param>
    public async Task AwaitInteractionResult(string task = "")
    {
        _isAwaited = true;
        try
        {
            if (task.Length > 0)
                Stage.GiveTask(task);
            else
                StartInteraction();
            await Wait.Until(() => IsDone, Lifetime.Token);
        }
        finally
        {
            _isAwaited = false;
        }
        StopInteraction();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => RightToTap.Select(static item => new Move.Tap(item.Node));

    private void Hear(Trovik_Item item)
    {
        item.OnClick += OnClick;
        item.OnBeginDragEvent += OnBeginDrag;
        item.OnEndDragEvent += OnEndDrag;
        item.Dropped += OnDrop;
        item.Slipped += OnSlip;
        item.Returned += EndDrag;
    }

    private void Ignore(Trovik_Item item)
    {
        item.OnClick -= OnClick;
        item.OnBeginDragEvent -= OnBeginDrag;
        item.OnEndDragEvent -= OnEndDrag;
        item.Dropped -= OnDrop;
        item.Slipped -= OnSlip;
        item.Returned -= EndDrag;
    }

    private void OnClick(PointerEvent pointer, TrovikMultiInteractableObject tapped)
    {
        // Where items overlap, the one that was registered first is meant.
        var finger = new Vector2(pointer.WorldPosition.X, pointer.WorldPosition.Y);
        Touch(ToTap.FirstOrDefault(item => item.Node.Get<Collider>()?.Contains(finger) == true) ?? (Trovik_Item)tapped).Forget();
    }

    private void OnBeginDrag(PointerEvent pointer, DragEventObject dragged)
    {
        var item = (Trovik_Item)dragged;
        StopHandGuide();
        _isNear = null;
        _carried.Add(item);
        item.ShowStroke(false);
        Speech?.EmphasizeRepeat();
        _onBeginItemDrag?.Invoke(item);
    }

    private void OnEndDrag(PointerEvent pointer, DragEventObject dragged) => Speech?.Rewind();

    private void OnDrop(Drop drop) => Judge((Trovik_Item)drop.Piece, drop.IsRight ? drop.Place as Trovik_Slot : null).Forget();

    private void OnSlip(Drop drop) => EndDrag((Trovik_Item)drop.Piece);

    /// <summary>However the child has let go of it: once for each time that it was taken.</summary>
    private void EndDrag(Trovik_Item item)
    {
        if (!_carried.Remove(item))
            return;
        if (_isNear == true && item.Place is null)
        {
            _isNear = false;
            _onItemOutCorrectArea?.Invoke(item);
        }
        _onEndItemDrag?.Invoke(item);
    }

    private async Task Touch(Trovik_Item item)
    {
        StopHandGuide();
        Stage.Interact!.ClickInteraction();
        _onTouch?.Invoke(item);
        if (!InterctableOnTouching)
            StopInteraction();
        var isRight = _mainInteraction.HasFlag(InteractionAttribute.Touch) && item.PairNum > 0;
        try
        {
            if (_touchDirector is { } director)
                await director.DirectAsync(item.Node);
            if (isRight)
                await TakeRight(item);
            else if (_mainInteraction.HasFlag(InteractionAttribute.Touch))
                await TakeWrong(item);
        }
        finally
        {
            // After a right one the script opens the next turn, unless it waits for more of them.
            if (!InterctableOnTouching && (_isAwaited || !isRight))
                GoOn();
        }
    }

    private async Task TakeRight(Trovik_Item item)
    {
        Stage.Hit();
        _onTouchCorrect?.Invoke(item);
        if (_onTouchCorrectAsync is { } tell)
            await tell(item);
        _currentCorrect++;
    }

    private async Task TakeWrong(Trovik_Item item)
    {
        CountMistake(needsHelp: true);
        if (_onTouchIncorrectAsync is { } tell)
            await tell(item);
    }

    private async Task Judge(Trovik_Item item, Trovik_Slot? slot)
    {
        StopInteraction();
        try
        {
            if (slot is null)
            {
                var back = ComeBack(item);
                EndDrag(item);
                await back;
                return;
            }
            await Settle(item, slot);
            EndDrag(item);
        }
        finally
        {
            GoOn();
        }
    }

    private async Task Settle(Trovik_Item item, Trovik_Slot slot)
    {
        item.Useable = false;
        Stage.Hit();
        _onDragCorrectDirectingStart?.Invoke(item, slot);
        if (_dropDirector is { } director)
            await director.DirectAsync(item.Node, slot.Node);
        _onDragCorrectDirectingEnd?.Invoke(item, slot);
        var tell = _onDragCorrectDirectingEndAsync ?? (static (_, _) => Task.CompletedTask);
        await tell(item, slot);
        _currentCorrect++;
    }

    private async Task ComeBack(Trovik_Item item)
    {
        CountMistake(!IsOnlyPlaying(item));
        _onDragIncorrectDirectingStart?.Invoke(item);
        if (_onDragIncorrectDirectingStartAsync is { } tell)
            await Hold(item, tell);
        await item.ComeBack();
        if (item.IsAlive)
            _onDragIncorrectDirectingEnd?.Invoke(item);
    }

    private static async Task Hold(Trovik_Item item, Func<Trovik_Item, Task> tell)
    {
        (item.Useable, item.StaysWhenWrong) = (false, true);
        try
        {
            await tell(item);
        }
        finally
        {
            (item.Useable, item.StaysWhenWrong) = (true, false);
        }
    }

    /// <summary>Also after a script that failed: no child shall be stuck.</summary>
    private void GoOn()
    {
        if (IsAlive && !IsDone)
            StartInteraction();
    }

    /// <summary>Tells of a carried item when it comes near the first slot, or leaves it.</summary>
    private void TellArea()
    {
        if (Items.FirstOrDefault(static item => item.IsDragging) is not { } item)
            return;
        var isNear = Slots.FirstOrDefault(static slot => slot.Node.IsActive) is { } slot && Vector3.Distance(slot.Node.Position, item.Node.Position) < _correctAreaRadius;
        if (isNear == _isNear)
            return;
        _isNear = isNear;
        (isNear ? _onItemInCorrectArea : _onItemOutCorrectArea)?.Invoke(item);
    }
}
