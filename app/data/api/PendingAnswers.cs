namespace Tovana.Common.Script.Manager.API;

/// <summary>
/// What the host was asked and hasn't answered. Whoever asks the same again takes the place of the one before. An answer counts whenever it comes:
/// who awaits it is only told that it takes long, and who listens still hears it.
/// </summary>
internal sealed class PendingAnswers(Component owner)
{
    private readonly Dictionary<string, IDisposable> _subjects = [];

    /// <summary>Begins to wait for an answer. After so many seconds nobody need wait any longer, but the question stays.</summary>
    public Subject<T> Ask<T>(string name, float patience)
    {
        if (Take<T>(name) is { } before)
            End(before, Result.Success);
        var subject = new Subject<T>();
        _subjects[name] = subject;
        if (float.IsFinite(patience))
            LosePatience(name, subject, patience).Forget();
        return subject;
    }

    /// <summary>The same question, if somebody has asked it and still waits.</summary>
    public Subject<T>? Find<T>(string name) => _subjects.GetValueOrDefault(name) as Subject<T>;

    /// <summary>Hands over an answer; one that nobody waits for is dropped.</summary>
    public void Answer<T>(string name, T value)
    {
        // Taken out before it is told: whoever hears it may ask again at once.
        if (Take<T>(name) is not { } subject)
            return;
        subject.OnNext(value);
        End(subject, Result.Success);
    }

    /// <summary>The host can't do what it was asked.</summary>
    public void Fail<T>(string name, Exception error)
    {
        if (Take<T>(name) is { } subject)
            End(subject, Result.Failure(error));
    }

    public bool IsWaiting(string name) => _subjects.ContainsKey(name);

    private static void End<T>(Subject<T> subject, Result result)
    {
        subject.OnCompleted(result);
        subject.Dispose();
    }

    private Subject<T>? Take<T>(string name) => _subjects.Remove(name, out var subject) ? (Subject<T>)subject : null;

    private async Task LosePatience<T>(string name, Subject<T> subject, float patience)
    {
        await Wait.RealSeconds(patience, owner.Lifetime.Token);
        if (_subjects.GetValueOrDefault(name) == subject)
            subject.OnErrorResume(new APIException($"[NativeAPI] {name}: the host hasn't answered yet."));
    }
}
