namespace Tovana.Contents.Math.MN408.Scripts;

/// <summary>Something to eat: it is carried to the hungry friend, or glides back to its place.</summary>
public sealed class MN408Object : LoosePiece
{
    private const float Seconds = 0.5f, SmallestScale = 0.1f;

    /// <summary>What is seen of it: whole, and when it was eaten.</summary>
    public Node root = null!, iconRoot = null!, clearIcon = null!, shadow = null!;

    public ECharacterAnimation animationType;

    private MN408_Stage _stageBase = null!;

    /// <summary>Whether it was eaten.</summary>
    public bool IsClear { get; private set; }

    public void Init(MN408_Stage stage)
    {
        _stageBase = stage;
        root.IsSwitchedOn = shadow.IsSwitchedOn = false;
        SetIconActive();
        BeginDragPredicate += (_, _) => !stage.fruitList.Exists(static fruit => fruit.IsGoingHome);
        OnBeginDragEvent += (_, _) => OnDragStart();
        OnDragEvent += (_, _) => stage.character.WaitForFood();
        Dropped += OnDropped;
        CameHome += () =>
        {
            shadow.IsSwitchedOn = true;
            stage.SetHintCheck();
        };
    }

    /// <summary>It was taken by the friend: it is gone for now, and comes back eaten.</summary>
    public void Clear()
    {
        IsClear = true;
        root.IsSwitchedOn = false;
        Node.LocalPosition = Home;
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

    private void OnDragStart()
    {
        SoundLoader.PlayFromKey(MN408_SoundKey.Touch);
        shadow.IsSwitchedOn = false;
        _stageBase.character.IsFruitDrag = true;
        _stageBase.character.WaitForFood();
    }

    private void OnDropped(Drop drop)
    {
        SoundLoader.PlayFromKey(MN408_SoundKey.Drop);
        _stageBase.character.IsFruitDrag = false;
        _stageBase.ClearCheck(drop.IsRight, this);
        if (!drop.IsRight)
            SoundLoader.PlayFromKey(MN408_SoundKey.Back);
    }

    private void SetIconActive() => (iconRoot.IsSwitchedOn, clearIcon.IsSwitchedOn) = (!IsClear, IsClear);
}
