namespace Tovana.Contents.Coding.C0266;

/// <summary>A mould. Dough, beans and dough make a bun in it; any other order spoils it.</summary>
public sealed class C0266_FishShapedBunMold : Component
{
    private const float CloseSeconds = 0.25f, BakeSeconds = 0.7f, LidAbove = 200;

    /// <summary>What lies in it, from below, and what presses it.</summary>
    public Node firstDough = null!, beans = null!, secondDough = null!, bun = null!, lid = null!;
    public ParticleSystem steamEffect = null!;

    public enum EState
    {
        None,
        Step1,
        Step2,
        Correct,
        Wrong2,
        Wrong3,
        Wrong4,
    }

    public EState CurrentState { get; private set; }

    /// <summary>Takes an ingredient, and bakes when it was the last one.</summary>
    public async Task AddIngredients(EIngredient ingredient, CancellationToken token)
    {
        CurrentState = (CurrentState, ingredient) switch
        {
            (EState.None, EIngredient.Dough) => EState.Step1,
            (EState.Step1, EIngredient.Redbean) => EState.Step2,
            (EState.Step2, EIngredient.Dough) => EState.Correct,
            (EState.None, _) => EState.Wrong2,
            (EState.Step1, _) => EState.Wrong3,
            _ => EState.Wrong4,
        };
        var layer = CurrentState is EState.Correct or EState.Wrong3 ? secondDough : ingredient == EIngredient.Dough ? firstDough : beans;
        layer.IsSwitchedOn = true;
        layer.PopUp();
        if (CurrentState is EState.Wrong3 or EState.Wrong4)
            SoundLoader.PlaySfxFromKey(C0266_SoundKey.mm605_clockup_1);
        if (CurrentState == EState.Wrong4)
            // They are there already, and run over.
            layer.ScaleTo(1.35f, CloseSeconds);
        if (CurrentState == EState.Correct)
            await Bake(token);
    }

    /// <summary>Empty again.</summary>
    public void ResetState()
    {
        CurrentState = EState.None;
        beans.LocalScale = Vector3.One;
        foreach (var part in new[] { firstDough, beans, secondDough, bun, lid })
            part.IsSwitchedOn = false;
    }

    protected override void OnCreate() => ResetState();

    private async Task Bake(CancellationToken token)
    {
        await Wait.Seconds(CloseSeconds, token);
        (lid.LocalPosition, lid.IsSwitchedOn) = (bun.LocalPosition + new Vector3(0, LidAbove, 0), true);
        await lid.MoveLocalTo(bun.LocalPosition, CloseSeconds).Ease(Ease.InQuad).Finished(token);
        SoundLoader.PlaySfxFromKey(C0266_SoundKey.e0561_notebookclose_03);
        steamEffect.PlayOnce(seconds: BakeSeconds);
        await Node.ShakePlace(new(5, 2), BakeSeconds).Finished(token);
        SoundLoader.PlaySfxFromKey(C0266_SoundKey.c0261_05_ovenopen);
        foreach (var layer in new[] { firstDough, beans, secondDough })
            layer.IsSwitchedOn = false;
        bun.IsSwitchedOn = true;
        bun.PopUp(from: 0.8f);
        await lid.MoveBy(new(0, LidAbove), CloseSeconds).Finished(token);
        lid.IsSwitchedOn = false;
    }
}
