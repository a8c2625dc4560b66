using Tovana.Contents.Math.HopsBack;

namespace Tovana.Contents.Math.MO658.Scripts;

/// <summary>Rudov hops back to something tasty, and eats it when the child has found out on which number it stands.</summary>
public sealed class MO658_Stage : HopBackStage
{
    private const float SecondsToSee = 1.5f, Breath = 0.5f;

    public ParticleSystem successParticle = null!;

    protected override string TaskKey => MO658_SoundKey.Back.Of(From - To);

    protected override bool SinksInHops => true;

    protected override string PushSound => IsHopping ? "" : base.PushSound;

    protected override string AskedSound => MO658_SoundKey.mo503_03_touch;

    /// <summary>Some take the last number that was counted: that of the hops.</summary>
    protected override string WhyNot(int answer) => answer == From - To ? "That's how many hops there were. Which number did they lead to?" : base.WhyNot(answer);

    protected override async Task Introduce()
    {
        // The first time he tells what is behind him before he turns round.
        if (IsFirstStage)
        {
            await LookAhead(lost);
            await TurnRound();
        }
        else
        {
            await base.Introduce();
        }
        await Pause(Breath);
        // The button comes.
        SoundLoader.PlaySfxFromKey(MO658_SoundKey.mo503_03_touch);
    }

    protected override async Task Finish()
    {
        // The answer once more, before it is forgotten over the meal.
        formula.Parts[^1].Pulse(1.25f, SecondsToSee / 2, times: 2);
        await Pause(SecondsToSee);
        HideHops();
        successParticle.PlayOnce(hero.Node.Position);
        await EatPrize();
        await Pause(SecondsToSee);
        await base.Finish();
    }
}
