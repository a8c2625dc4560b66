namespace Tovana.Modules.Common.Krunet;

/// <summary>
/// A quiz in which the child carries answers to their places. What it drops beside them goes home; what it drops on a wrong one stays there
/// until the lecture calls <see cref="BaseDragItem.MoveOriginPos"/>.
/// </summary>
public abstract class KrunetBaseDragStage : KrunetBaseStage
{
    public List<BaseDragItem> quizDragItemList = [];

    public List<BaseDropItem> dropItemList = [];

    /// <summary>Flies about where the right answer was dropped.</summary>
    public ParticleSystem? successParticle;

    /// <summary>Whether a wrong answer shakes its head.</summary>
    public bool failShake = true;

    /// <summary>What the child took last.</summary>
    protected BaseDragItem? currentDragItem { get; private set; }

    /// <summary>Where it was dropped; null while it is in the child's hand, and when that was beside all places.</summary>
    protected BaseDropItem? currentDropItem { get; private set; }

    protected override void EventSet()
    {
        base.EventSet();
        foreach (var item in quizDragItemList)
        {
            item.OnPointerDownEvent += (pointer, _) => OnPointerDownEvent(pointer, item);
            item.OnBeginDragEvent += (pointer, _) => OnBeginDragEvent(pointer, item);
            item.Dropped += drop =>
            {
                if (drop.Place is BaseDropItem place)
                    OnDropEvent(item, place);
                OnEndDragEvent(item);
            };
        }
    }

    protected virtual void OnPointerDownEvent(PointerEvent pointer, BaseDragItem item) { }

    /// <summary>The child takes an answer.</summary>
    protected virtual void OnBeginDragEvent(PointerEvent pointer, BaseDragItem item)
    {
        shareData?.HandGuide?.Stop();
        (currentDragItem, currentDropItem) = (item, null);
    }

    /// <summary>The child drops it on a place.</summary>
    protected virtual void OnDropEvent(BaseDragItem item, BaseDropItem place)
    {
        (Interact!.CanInteract, currentDropItem) = (false, place);
        if (autoAnswerCheck)
            Judge(item.Place == place);
    }

    /// <summary>The child has let go of it, wherever that was.</summary>
    protected virtual void OnEndDragEvent(BaseDragItem item)
    {
        if (currentDropItem is null)
            item.MoveOriginPos();
    }

    protected override async Task FailOnCoroution()
    {
        await base.FailOnCoroution();
        if (failShake && currentDragItem.Alive())
            Logical.LogicalTween.Shakeit(currentDragItem.Node);
    }

    protected override Task SuccessOnCoroution()
    {
        if (successParticle.Alive() && currentDragItem.Alive())
            KrunetUtil.ParticlePlay(successParticle, currentDragItem.Node.Position);
        return Task.CompletedTask;
    }

    /// <summary>Opens all answers to touches, or closes them.</summary>
    protected void AllRaycastSet(bool isOn) => quizDragItemList.ForEach(item => item.RacastOn(isOn));

    /// <summary>All answers that are there have their homes where they are now.</summary>
    protected void SetOriginPos()
    {
        foreach (var item in quizDragItemList.Where(static item => item.Node.IsActive))
            item.SetOriginPos();
    }
}
