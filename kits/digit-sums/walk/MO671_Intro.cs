using Tovana.Contents.Math.Fennik;

namespace Tovana.Contents.Math.MO671.Scripts;

/// <summary>The greeting before a walk: the friends say what it is about, look at the way, and set off.</summary>
public class MO671_Intro : Component
{
    private const float TurnSeconds = 1;

    /// <summary>Says hello; tells what to do; says that they set off.</summary>
    public string[] narrations = [];

    /// <summary>What all friends call at the same moment.</summary>
    public IReadOnlyList<string> greetings = [];

    /// <summary>Heard when they set off, and when they are on their way.</summary>
    public string moveStart = "", moveEnd = "";

    /// <param name="keyPad">Seen while the friends tell what to do.</param>
    public virtual async Task GameStart(MO671_StageGameController walk, FennikMathKeypad keyPad)
    {
        walk.Play("greeting");
        foreach (var call in greetings)
            SoundLoader.PlaySfxFromKey(call);
        await Say(narrations[0]);
        walk.Play("talk");
        keyPad.Show();
        await keyPad.Explain(narrations[1]);
        walk.Play("nervous");
        await Say(narrations[2]);
        walk.Play("turn", loop: false);
        await Pause(TurnSeconds);
        walk.Play("back");
        SoundLoader.PlayFromKey(moveStart);
        await walk.Narrow();
        SoundLoader.PlayFromKey(moveEnd);
    }

    protected Task Say(string soundKey) => Pause(SoundLoader.PlayFromKey(soundKey));

    protected Task Pause(float seconds) => Wait.Seconds(seconds, Lifetime.Token).OrThrow();
}
