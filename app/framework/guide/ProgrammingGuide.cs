namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>Who looks at the photo with the child: comes up from below the screen and says something about it.</summary>
public sealed class ProgrammingGuide : Component
{
    private const float EnterSeconds = 0.5f, PraiseSeconds = 1, CheerSeconds = 1.5f;

    public SkeletonRenderer figure = null!;

    /// <summary>What it does while it talks, while it waits, and at the end.</summary>
    public string animOutroNarration = "talk", animWait = "idle", animClear = "clap";

    /// <summary>The key of what is heard of it at the end, such as its clapping; empty where nothing is.</summary>
    public string soundClear = "";

    /// <summary>How far it comes up.</summary>
    public float enterOffsetY = 600;

    public Task EnterAsync(CancellationToken token) => Rise(enterOffsetY, EnterSeconds, token);

    /// <summary>Goes down again.</summary>
    public Task LeaveAsync(CancellationToken token) => Rise(-enterOffsetY, EnterSeconds, token);

    /// <summary>Comes, says something, cheers, and goes again, unless it stays.</summary>
    public async Task Praise(string soundKey, bool stays, CancellationToken token)
    {
        // Whoever is heard clapping does so before the words, and already on the way up.
        await Task.WhenAll(Rise(enterOffsetY, PraiseSeconds, token), soundClear.Length > 0 ? Cheer(token) : Task.CompletedTask);
        figure.State.Set(0, animOutroNarration, loop: true);
        await SoundLoader.Say(soundKey, token);
        if (soundClear.Length == 0)
            await Cheer(token);
        if (!stays)
            await Rise(-enterOffsetY, PraiseSeconds, token);
    }

    private Task Rise(float height, float seconds, CancellationToken token) => Node.MoveBy(new(0, height), seconds).Ease(Ease.Linear).Finished(token);

    private async Task Cheer(CancellationToken token)
    {
        OnLectureClear();
        await Wait.Seconds(CheerSeconds, token);
    }

    public void OnLectureClear()
    {
        if (soundClear.Length > 0)
            SoundLoader.PlaySfxFromKey(soundClear);
        figure.State.Set(0, animClear, loop: true);
    }

    protected override void OnCreate() => Node.LocalPosition -= new Vector3(0, enterOffsetY, 0);
}
