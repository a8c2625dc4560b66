namespace Tovana.Contents.Math.MO671.Scripts;

/// <summary>The greeting before a walk: the friends say what it is about, look at the way, and set off.</summary>
public class MO671_Intro : Component
{
    private const float TurnSeconds = 1;

    /// <summary>Says hello; says that they set off; tells what to do, as soon as there is a sum.</summary>
    public string hello = "", goodbye = "", task = "";

    /// <summary>What is heard when they greet the child.</summary>
    public string greeting = "";

    /// <summary>Whether all of them say hello first, at the same moment.</summary>
    public bool greetsTogether;

    /// <summary>Whether they smile at the child until all is said; else they turn round with their last words.</summary>
    public bool smilesFirst;

    /// <summary>How long they have been turning round when they set off.</summary>
    public float turnsFor = TurnSeconds;

    /// <summary>Heard when they set off, and when they are on their way.</summary>
    public string moveStart = "", moveEnd = "";

    public virtual async Task GameStart(MO671_StageGameController walk)
    {
        walk.Play("greeting");
        SoundLoader.PlaySfxFromKey(greeting);
        if (greetsTogether)
            await Pause(walk.SayHello());
        await Say(hello);
        if (smilesFirst)
            walk.Play("smile");
        var setsOff = Say(goodbye);
        if (smilesFirst)
            await setsOff;
        TurnRound(walk).Forget();
        await Pause(turnsFor);
        SoundLoader.PlayFromKey(moveStart);
        await walk.Narrow();
        SoundLoader.PlayFromKey(moveEnd);
        await setsOff;
    }

    protected Task Say(string soundKey) => SoundLoader.Say(soundKey, Lifetime.Token);

    protected Task Pause(float seconds) => Wait.Seconds(seconds, Lifetime.Token);

    private async Task TurnRound(MO671_StageGameController walk)
    {
        walk.Play("turn", loop: false);
        await Pause(TurnSeconds);
        walk.Play("back");
    }
}
