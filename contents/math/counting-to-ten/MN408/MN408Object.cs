namespace Tovana.Contents.Math.MN408.Scripts;

/// <summary>Something to eat: it is carried to the hungry friend, or glides back to its place.</summary>
public sealed class MN408Object : DragObject, IPointerDown
{
    private const float Seconds = 0.5f, SmallestScale = 0.1f, HighlightSize = 1.2f;

    /// <summary>What is seen of it: whole, and when it was eaten.</summary>
    public Node root = null!, iconRoot = null!, clearIcon = null!, shadow = null!;

    public ECharacterAnimation animationType;

    private MN408_Stage _stageBase = null!;
    private Vector3 _initPosition;

    /// <summary>Whether it was eaten.</summary>
    public bool IsClear { get; private set; }

    public void Init(MN408_Stage stage)
    {
        (_stageBase, _initPosition) = (stage, Node.Position);
        root.IsSwitchedOn = shadow.IsSwitchedOn = false;
        SetIconActive();
        BeginDragPredicate += (_, _) => stage.Interact!.CanInteractAndNotInteracting && !IsClear && !stage.IsGlidingBack;
        OnBeginDragEvent += (_, _) => OnDragStart();
        OnDragEvent += (_, _) => stage.character.WaitForFood();
        OnEndDragEvent += (_, _) => OnDragEnd();
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        _stageBase.NoReactionGuide?.ResetElapsedTime();
        SoundLoader.PlayFromKey(MN408_SoundKey.Touch);
    }

    /// <summary>It was taken by the friend: it is gone for now, and comes back eaten.</summary>
    public void Clear()
    {
        IsClear = true;
        root.IsSwitchedOn = false;
        Node.Position = _initPosition;
        SetIconActive();
    }

    public void FruitScaleInAnimation()
    {
        root.IsSwitchedOn = true;
        root.LocalScale = new(SmallestScale);
        root.ScaleTo(1, Seconds).Ease(Ease.OutBack).OnComplete(() =>
        {
            shadow.IsSwitchedOn = true;
            _stageBase.OnFruitAppeared();
        });
    }

    public void FruitScaleOutAnimation(float duration)
    {
        shadow.IsSwitchedOn = false;
        root.ScaleTo(0, duration).Ease(Ease.InBack);
    }

    public void PlayHighLight() => root.ScaleTo(HighlightSize, Seconds).BackAndForth(2);

    private void OnDragStart()
    {
        _stageBase.Interact!.AddInteractionCount();
        shadow.IsSwitchedOn = false;
        _stageBase.character.IsFruitDrag = true;
        _stageBase.character.WaitForFood();
    }

    private void OnDragEnd()
    {
        _stageBase.Interact!.RemoveInteractionCount();
        SoundLoader.PlayFromKey(MN408_SoundKey.Drop);
        var isEaten = _stageBase.character.collider.Bounds.Contains(new(Node.Position.X, Node.Position.Y));
        _stageBase.character.IsFruitDrag = false;
        _stageBase.ClearCheck(isEaten, this);
        if (!isEaten)
            ResetPosition();
    }

    private void ResetPosition()
    {
        SoundLoader.PlayFromKey(MN408_SoundKey.Back);
        _stageBase.IsGlidingBack = true;
        Node.MoveTo(_initPosition, Seconds).Ease(Ease.InOutQuad).OnComplete(() =>
        {
            _stageBase.IsGlidingBack = false;
            shadow.IsSwitchedOn = true;
            _stageBase.SetHintCheck();
        });
    }

    private void SetIconActive() => (iconRoot.IsSwitchedOn, clearIcon.IsSwitchedOn) = (!IsClear, IsClear);
}
