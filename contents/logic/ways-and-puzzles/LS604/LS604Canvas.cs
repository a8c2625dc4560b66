/*
 * Plays a cat's trip along a road by filling in the steps that RoadTrip leaves open: walking,
 * mistakes, praise and what becomes of a reward. Find chooses by Stop between Eat and Catch, and
 * removes the treat once either has finished. Sounds such as steps and the sorry meow run beside
 * the movement in tasks of their own, whose waits end with Lifetime. The animations set here by
 * name replace each other on track 0, so whatever starts a loop relies on a later call to end it.
 */
namespace Tovana.Contents.Logic.LS604;

/// <summary>A cat that eats whatever it finds.</summary>
public sealed class LS604Canvas : RoadTrip
{
    /// <summary>
    /// Stop counts from 0, so the cat bites at stops 0 and 1, catches at 2 and nibbles from 3 on.
    /// Eat also compares with Bites to tell biting from nibbling, so Nibbles must be a different
    /// number.
    /// </summary>
    private const int Bites = 3, Nibbles = 6, Caught = 2;
    private const float EatSeconds = 1.35f, EatHeight = 54, TossHeight = 260, TossSeconds = 0.9f, MouthfulSize = 0.4f, MouthHeight = 34, StepSeconds = 0.9f, SorrySeconds = 0.2f, MeowSeconds = 0.6f, ProudSeconds = 0.5f;

    private static readonly string[] s_catfootstep =
        [LS604_SoundKey.ls604_11_catstepcut_02_0, LS604_SoundKey.ls604_11_catstepcut_02_1, LS604_SoundKey.ls604_11_catstepcut_02_2];

    /// <summary>
    /// Index of the next step sound, from 0 to 2. It outlives a single walk, so the next one goes
    /// on in the row instead of starting over.
    /// </summary>
    private int _iCatFootStep;

    protected override bool CallsHoles => true;

    protected override RoadSounds Sounds { get; } = new(
        LS604_SoundKey.ls604_02_fail, "", "", LS604_SoundKey.ls604_03_success_02,
        LS604_SoundKey.ls604_05_cat, LS604_SoundKey.ls604_03_fail, LS604_SoundKey.ls604_03_dragtouch)
    { LastPlaced = "" };

    protected override float Looks => 0.3f;

    public override void OnQnA() => mainCharacter.State.Set(0, "idle", loop: true);

    /// <summary>
    /// The sounds and the animation only get started here. The returned task is that of the speech,
    /// so the caller waits for nothing else.
    /// </summary>
    public override Task ArrivedStageEndPos()
    {
        SoundLoader.PlayFromKey(LS604_SoundKey.ls604_02_eat);
        SoundLoader.PlayFromKey(LS604_SoundKey.ls604_05_cat);
        mainCharacter.State.PlayOnce("correct");
        return Say(LS604_SoundKey.end);
    }

    /// <summary>A cat has no words.</summary>
    protected override float Rejoice() => SoundLoader.PlayFromKey(LS604_SoundKey.ls604_05_cat);

    protected override string Joy(bool all) => "correct";

    /// <summary>Between its moves it only waits.</summary>
    protected override void Act(string animation)
    {
        if (animation == "wrong")
            Meow().Forget();
        mainCharacter.State.PlayOnce(animation);
    }

    protected override async Task SayWhole(string whole)
    {
        await Wait.Seconds(MeowSeconds, Lifetime.Token);
        // Speech is started but not yet awaited, so that the success sound falls half a second
        // into it. Awaiting it last keeps the method from ending before the words do.
        var said = Say(whole);
        await Wait.Seconds(ProudSeconds, Lifetime.Token);
        SoundLoader.PlayFromKey(LS604_SoundKey.ls604_success02);
        await said;
    }

    protected override Task Travel(float x, float seconds)
    {
        // Steps are heard from here, beside the walk, which is why Go is told to be silent.
        // Otherwise both could sound at once.
        Tread(seconds).Forget();
        return mainCharacter.Go(mainCharacter.Node.Position with { X = x }, Gait.Walk, Lifetime.Token, seconds, isHeard: false);
    }

    private async Task Meow()
    {
        await Wait.Seconds(SorrySeconds, Lifetime.Token);
        SoundLoader.PlayFromKey(LS604_SoundKey.sorry);
    }

    /// <summary>Its soft steps don't all sound the same.</summary>
    private async Task Tread(float seconds)
    {
        // Even the shortest way gets one step. After that a step follows only if more than 0.45
        // seconds are left: a way of 2 seconds sounds at 0 and 0.9, and the remaining 0.2 stay
        // silent.
        do
        {
            SoundLoader.PlayFromKey(s_catfootstep[_iCatFootStep]);
            _iCatFootStep = (_iCatFootStep + 1) % s_catfootstep.Length;
            await Wait.Seconds(StepSeconds, Lifetime.Token);
            seconds -= StepSeconds;
        }
        while (seconds > StepSeconds / 2);
    }

    /// <summary>At first it bites, then it tosses a treat up and catches it, and what comes after that it nibbles.</summary>
    protected override async Task Find(Node reward, string found)
    {
        Stow(Say(found));
        if (Stop == Caught)
            await Catch(reward);
        else
            await Eat(reward, Stop < Caught ? Bites : Nibbles);
        // Only now, since Eat and Catch animate the node up to their last steps.
        reward.Destroy();
        mainCharacter.State.Set(0, "idle", loop: true);
    }

    private async Task Eat(Node treat, int bites)
    {
        if (IsLastStop)
            SoundLoader.PlayFromKey(LS604_SoundKey.kr_com_mn_36);
        mainCharacter.State.Set(0, "eat", loop: true);
        Node.Effect(Particles.SmallTwinkle).PlayOnce(treat.Position);
        // Scale goes to left / bites: 2/3, 1/3 and 0 for three bites. The cast to float matters,
        // as whole numbers would give 0 at the first bite. Either way of eating takes 1.35 seconds
        // and sinks the treat by 54 in all.
        for (var left = bites - 1; left >= 0; left--)
        {
            // Nibbles come too fast for a sound each.
            if (bites == Bites || left % 2 == 0)
                SoundLoader.PlayFromKey(LS604_SoundKey.ls604_02_eat);
            treat.MoveBy(new(0, -EatHeight / bites), EatSeconds / bites);
            await treat.ScaleTo((float)left / bites, EatSeconds / bites).Finished(Lifetime.Token);
        }
    }

    private async Task Catch(Node treat)
    {
        mainCharacter.State.PlayOnce("surprise");
        treat.ScaleTo(MouthfulSize, TossSeconds);
        // The goal is read once, as the toss begins, and doesn't follow the head during the
        // flight.
        await treat.JumpTo(mainCharacter.Bone("head").Position + new Vector3(0, MouthHeight, 0), TossHeight, TossSeconds).Finished(Lifetime.Token);
        SoundLoader.PlayFromKey(LS604_SoundKey.ls604_02_eat);
        Node.Effect(Particles.SmallTwinkle).PlayOnce(treat.Position);
        treat.IsSwitchedOn = false;
        mainCharacter.State.Set(0, "smile", loop: true);
        // As long as Eat takes, so a catch holds up the trip by the length of the toss more.
        await Wait.Seconds(EatSeconds, Lifetime.Token);
    }
}
