namespace Tovana.Contents.Math.MO649.Scripts;

/// <summary>Somebody jumps home to a planet, first ten stones at a time, then one.</summary>
public sealed class MO649_Stage : TensHopStage
{
    private const float TravelSeconds = 2;
    private const int Added = 2, Tens = 2, Ones = 4;

    public Node planet = null!;
    public ParticleSystem stageClear = null!;

    /// <summary>The sum with its second number in tens and ones: "14 + 20 + 5 = 39".</summary>
    public Formula math_2 = null!;

    protected override string TensKey => IsFirstStage ? MO649_SoundKey.Tens0 : MO649_SoundKey.Tens;

    protected override string TaskKey => MO649_SoundKey.Ones;

    protected override void OnCreate()
    {
        base.OnCreate();
        math_2.Ask(math_2.Parts.Count - 1);
        math_2.Node.IsSwitchedOn = false;
        // The way begins with its end.
        LookAtOnce(ViewOf(planet.Position.X));
    }

    protected override async Task Begin()
    {
        planet.Pulse(1.2f, 1, 2);
        await Say(MO649_SoundKey.Home[Index]);
        Follow(Here, TravelSeconds);
        await Explain(QuestionKey, formula.Parts[0], formula.Parts[Added]);
        SoundLoader.PlaySfxFromKey(MO649_SoundKey.MM413_pluck_4);
        ShowSplit(true);
        await Explain(MO649_SoundKey.Split[Index], math_2.Parts[Tens], math_2.Parts[Ones]);
    }

    protected override async Task LookBack()
    {
        ShowSplit(false);
        await base.LookBack();
    }

    protected override async Task Finish()
    {
        planet.Pulse(1.2f, 1, 2);
        if (!IsLastStage)
        {
            stageClear.PlayOnce(planet.Position);
            SoundLoader.PlaySfxFromKey(SumHops_SoundKey.mn407_05_clear);
        }
        await Say(MO649_SoundKey.Landed[Index]);
        await Pause(0.5f);
    }

    private void ShowSplit(bool isShown) => (math_2.Node.IsSwitchedOn, formula.Node.IsSwitchedOn) = (isShown, !isShown);
}
