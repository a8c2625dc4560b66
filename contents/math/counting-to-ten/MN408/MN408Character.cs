namespace Tovana.Contents.Math.MN408.Scripts;

/// <summary>A hungry friend who rises behind the table, opens the mouth for food, and eats.</summary>
public sealed class MN408Character : Component
{
    private const float MoveSeconds = 0.5f, EatSeconds = 1.5f;

    public MN408SpineAnimation spineController = null!;

    public Vector2 characterStartPosition = new(0, -600), characterEndPosition = new(0, -45);

    private MN408_Stage _stageBase = null!;
    private CancellationTokenSource? _eating;
    private MN408Object? _currentFruit;

    public bool IsFruitDrag { get; set; }

    public void Init(MN408_Stage stage)
    {
        _stageBase = stage;
        Node.LocalPosition = new(characterStartPosition, 0);
    }

    public Task DoStageIntro()
    {
        spineController.SetAnimation(ECharacterAnimation.default01, loop: true);
        return Node.MoveLocalYTo(characterEndPosition.Y, MoveSeconds).Ease(Ease.OutBack).Finished(Lifetime.Token);
    }

    public async Task DoStageOutro()
    {
        spineController.SetAnimation(ECharacterAnimation.clear, loop: true);
        await SoundLoader.Say(_stageBase.GetCharacterSoundType(EMN408CharacterSoundType.Success), Lifetime.Token);
        if (!_stageBase.IsLastStage)
            Node.MoveLocalYTo(characterStartPosition.Y, MoveSeconds).Ease(Ease.OutBack);
    }

    /// <summary>Opens the mouth for food that comes near, unless it is full.</summary>
    public void WaitForFood()
    {
        if (IsPlayAnimation("eat_") || IsPlayAnimation("stay"))
            return;
        StopEating();
        spineController.SetAnimation(ECharacterAnimation.stay, loop: true);
    }

    public void Success(MN408Object fruit)
    {
        StopEating();
        if (_currentFruit is { } last)
            Leave(last);
        _currentFruit = fruit;
        _eating = new CancellationTokenSource();
        Eat(fruit, _eating.Token).Forget();
    }

    public void Fail()
    {
        // Whoever speaks already, also to encourage the child, may finish.
        SoundLoader.PlayFromKeyIfNonePlaying(_stageBase.GetCharacterSoundType(EMN408CharacterSoundType.Fail));
        if (IsPlayAnimation("eat_"))
            return;
        StopEating();
        SoundLoader.PlayFromKey(MN408_SoundKey.Hungry);
        spineController.SetAnimation(ECharacterAnimation.default01, loop: true);
    }

    protected override void OnDestroy() => StopEating();

    private bool IsPlayAnimation(string keyword) => spineController.AnimationState.Current()?.Name.Contains(keyword, StringComparison.Ordinal) == true;

    private void StopEating() => _eating?.Cancel();

    /// <summary>What is left of it lies on the table again.</summary>
    private static void Leave(MN408Object fruit)
    {
        SoundLoader.PlayFromKey(MN408_SoundKey.OnGlass);
        fruit.FruitScaleInAnimation();
    }

    private async Task Eat(MN408Object fruit, CancellationToken token)
    {
        SoundLoader.PlayFromKey(_stageBase.GetCharacterSoundType(EMN408CharacterSoundType.Eat));
        spineController.SetAnimation(fruit.animationType, loop: true);
        await Wait.Seconds(EatSeconds, token);
        _currentFruit = null;
        Leave(fruit);
        if (IsFruitDrag)
        {
            spineController.SetAnimation(ECharacterAnimation.stay, loop: true);
            return;
        }
        var isFull = _stageBase.IsAllFruitEaten();
        spineController.SetAnimation(isFull ? ECharacterAnimation.correct2 : ECharacterAnimation.correct, loop: false);
        await Wait.Seconds(0.25f, token);
        SoundLoader.PlayFromKey(MN408_SoundKey.Seed);
        await Wait.Seconds(0.5f, token);
        spineController.SetAnimation(ECharacterAnimation.clear, loop: true);
        if (isFull)
            return;
        await Wait.Seconds(1, token);
        spineController.SetAnimation(ECharacterAnimation.default01, loop: true);
    }
}
