namespace Tovana.Contents.Math.MM609;

/// <summary>The child sets the clock to the time that an animal names, and the animal is a child again.</summary>
public sealed class MM609_Stage : SetTimeStage
{
    private const int HalfHour = 30;

    public SkeletonRenderer animal = null!, child = null!;
    public ParticleSystem smoke = null!;

    /// <summary>What the animal says: the time.</summary>
    public Node timePanel = null!;

    /// <summary>The keys of the task, of the animal's voice, of the spell that is broken, of the child's thanks, and of what is said about the time.</summary>
    public string question = "", call = "", change = "", thanks = "", answer = "";

    protected override string Bell(bool isRight) => isRight ? MM609_SoundKey.mn607_07_marimba : "";

    protected override void OnCreate()
    {
        child.Node.IsSwitchedOn = timePanel.IsSwitchedOn = false;
        (clock.step, clock.hourTick) = (HalfHour, MM609_SoundKey.mm609_hour_2);
        sign.Show(time);
        StaysHere(animal.Node);
    }

    protected override async Task Ask()
    {
        // The film is over: the music begins anew.
        if (Index == 1)
        {
            SoundLoader.StopBGM();
            SoundLoader.PlayBgm();
        }
        SoundLoader.PlaySfxFromKey(call);
        animal.State.PlayOnce("greeting");
        await Pause(0.6f);
        SoundLoader.PlaySfxFromKey(MM609_SoundKey.mo401_06_pop);
        timePanel.PopUp();
        BeginTask(question);
    }

    protected override string Regret()
    {
        SoundLoader.PlaySfxFromKey(call);
        animal.State.PlayOnce("wrong");
        return "";
    }

    protected override async Task Succeed()
    {
        animal.State.PlayOnce("surprise");
        await Pause(1);
        SoundLoader.PlaySfxFromKey(change);
        smoke.PlayOnce();
        (animal.Node.IsSwitchedOn, child.Node.IsSwitchedOn) = (false, true);
        child.State.PlayOnce("correct");
        await Pause(0.5f);
        await Say(thanks);
        timePanel.Pulse(1.2f, 1);
        await Say(answer);
        SoundLoader.PlaySfxFromKey(MM609_SoundKey.mm609_correct_4);
        child.State.PlayOnce("dance");
        await Pause(2);
    }
}
