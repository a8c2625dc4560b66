namespace Tovana.Modules.Common.Holvan;

/// <summary>The figures of a lecture by their names.</summary>
public sealed class SpineAnimationController : Component
{
    private readonly Dictionary<string, IDisposable> _delayCalls = [];

    public Dictionary<string, SpineAnimPlayer> spineAnimPlayers = [];

    public SpineAnimPlayer getCharacter(string name) => spineAnimPlayers[name];

    /// <param name="addOn">Whether it waits until what plays is over.</param>
    public void CharacterAction(string name, string aniName, bool addOn = false, bool loop = true)
    {
        if (addOn)
            getCharacter(name).AddAnim(aniName, loop);
        else
            getCharacter(name).PlayAnim(aniName, loop);
    }

    /// <summary>Plays one animation once, then the other for ever.</summary>
    public void CharacterActionOne(string name, string aniName, bool mixOff = true, string secondAniName = "idle") =>
        CharacterActionOneCompleteEvent(name, aniName, null, mixOff, secondAniName);

    /// <summary>The same, and tells when the first is over.</summary>
    public void CharacterActionOneCompleteEvent(string name, string aniName, Action? deleg, bool mixOff = true, string secondAniName = "idle")
    {
        var player = getCharacter(name);
        player.PlayAnim(aniName, loop: false, callBack: deleg, mixOff: mixOff);
        player.AddAnim(secondAniName, mixOff: mixOff);
    }

    /// <summary>Holds the figure as the animation begins.</summary>
    public void StopAni(string name, string aniName)
    {
        var player = getCharacter(name);
        player.PlayAnim(aniName, loop: false);
        player.StopAnim();
    }

    /// <summary>Plays an animation for a while, then goes on with another one.</summary>
    /// <param name="loopTime">In thousandths of a second.</param>
    /// <param name="deleg">Told when the figure is held: after "wrong", "None" and "correct".</param>
    /// <param name="backAniName">"loop" leaves it as it is.</param>
    public void CharacterActionLoopAndSlow(
        string name, string aniName, float loopTime, Action? deleg = null, bool mixOff = false, string backAniName = "idle", float speed = 1, bool isLoop = true)
    {
        var player = getCharacter(name);
        player.PlayAnim(aniName, isLoop, speed, mixOff: mixOff);
        if (_delayCalls.Remove(name, out var before))
            before.Dispose();
        _delayCalls[name] = DelayCallUtils.DelayCall(loopTime / 1000, GoOn);

        void GoOn()
        {
            if (!player.IsAlive || backAniName == "loop")
                return;
            if (backAniName is not ("wrong" or "None" or "correct"))
            {
                player.AddAnim(backAniName);
                return;
            }
            if (backAniName == "correct")
                StopAni(name, backAniName);
            else
                player.StopAnim();
            deleg?.Invoke();
        }
    }

    protected override void OnDestroy()
    {
        foreach (var call in _delayCalls.Values)
            call.Dispose();
    }
}
