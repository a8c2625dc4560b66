namespace Tovana.Modules.Common.Trovik;

/// <content>Sounds, talks and pauses. They end with the stage.</content>
public partial class Trovik_StageSequence
{
    /// <summary>Plays a sound; an empty key is silent.</summary>
    /// <param name="ableToOverlap">Whether it is heard beside others.</param>
    public Trovik_StageSequence PlaySound(string key, Action? onComplete = null, float delay = 0, bool ableToOverlap = false)
    {
        if (key.Length > 0)
            Play().Forget();
        return this;

        async Task Play()
        {
            if (delay > 0)
                await Delay(delay);
            if (ableToOverlap)
                SoundLoader.PlaySfxFromKey(key, onComplete);
            else
                SoundLoader.PlayFromKey(key, onComplete);
        }
    }

    /// <summary>Plays a sound to its end.</summary>
    public Task PlaySoundAsync(string key, CancellationToken token = default, float delay = 0, bool isSfx = false)
    {
        PlaySound(key, null, delay, isSfx);
        return key.Length > 0 ? Delay(SoundLoader.GetAudioClipLengthFromKey(key) + delay, token) : Task.CompletedTask;
    }

    /// <summary>Waits; when the stage is gone meanwhile, what comes after it does not happen.</summary>
    public async Task Delay(float seconds, CancellationToken token = default)
    {
        using var both = CancellationTokenSource.CreateLinkedTokenSource(Lifetime.Token, token);
        await Wait.Seconds(seconds, both.Token);
    }

    /// <summary>Says a line while characters play what belongs to it; ends with the last of them.</summary>
    public Task PlayTalkAsync(Trovik_Talk talk, CancellationToken token = default) => Task.WhenAll(
    [
        PlaySoundAsync(talk.sound, token),
        .. from part in talk.animation
           from actor in Called(part.characterKey)
           select actor.SpineAttribute()?.PlayAnimationAsync(part.animationName, part.nextLoopAnimationName) ?? Task.CompletedTask,
    ]);

    public void PlayTalk(Trovik_Talk talk) => PlayTalkAsync(talk).Forget();

    /// <summary>One after the other.</summary>
    /// <param name="delay">Seconds between two of them, besides their own pauses; 0 leaves out both.</param>
    public async Task PlayTalksAsync(IReadOnlyList<Trovik_Talk> talks, float delay = 0)
    {
        for (var i = 0; i < talks.Count; i++)
        {
            await PlayTalkAsync(talks[i]);
            if (delay > 0 && i < talks.Count - 1)
                await Delay(delay + talks[i].delay);
        }
    }

    /// <summary>Characters go on with their first animation as long as the line is, and with the next one after it.</summary>
    public async Task PlayTalkUntilSoundEnd(Trovik_Talk talk)
    {
        PlaySound(talk.sound);
        await Delay(talk.aniSyncFrontOffset);
        foreach (var part in talk.animation)
            PlayLoopAnimation(part.characterKey, part.animationName);
        await Delay(SoundLoader.GetAudioClipLengthFromKey(talk.sound) + talk.aniSyncBackOffset);
        foreach (var part in talk.animation)
            PlayLoopAnimation(part.characterKey, part.nextLoopAnimationName);
    }

    /// <summary>Characters begin to do something, one after the other.</summary>
    public async Task PlayLoopTalksAsync(params IReadOnlyList<Trovik_LoopTalk> expressions)
    {
        foreach (var (key, animation, delay) in expressions)
        {
            PlayLoopAnimation(key, animation);
            if (delay > 0)
                await Delay(delay);
        }
    }

    public void PlayLoopTalks(params IReadOnlyList<Trovik_LoopTalk> expressions) => PlayLoopTalksAsync(expressions).Forget();
}
