namespace Tovana.Common.Script.Manager.API;

/// <summary>What the host was asked and hasn't answered. Whoever asks the same again takes the place of the one before.</summary>
internal sealed class PendingAnswers(Component owner)
{
    /// <summary>So long a host may take that doesn't have to ask anybody, in seconds.</summary>
    private const float Patience = 30;

    private readonly Dictionary<string, IDisposable> _subjects = [];

    /// <summary>Begins to wait for an answer, for ever when people have to give it.</summary>
    public Subject<T> Ask<T>(string name, bool isForPeople = false)
    {
        End<T>(name, default);
        var subject = new Subject<T>();
        _subjects[name] = subject;
        if (!isForPeople)
            LoseHope(name, subject).Forget();
        return subject;
    }

    /// <summary>Hands over an answer; one that nobody waits for is dropped.</summary>
    public bool Answer<T>(string name, T value)
    {
        if (_subjects.GetValueOrDefault(name) is not Subject<T> subject)
            return false;
        subject.OnNext(value);
        return End<T>(name, default);
    }

    /// <summary>The host can't do what it was asked.</summary>
    public bool Fail<T>(string name, Exception error) => End<T>(name, error);

    public bool IsWaiting(string name) => _subjects.ContainsKey(name);

    private bool End<T>(string name, Exception? error)
    {
        if (!_subjects.Remove(name, out var old))
            return false;
        if (old is Subject<T> subject)
            subject.OnCompleted(error is null ? Result.Success : Result.Failure(error));
        old.Dispose();
        return true;
    }

    private async Task LoseHope<T>(string name, Subject<T> subject)
    {
        if (await Wait.RealSeconds(Patience, owner.Lifetime.Token) || _subjects.GetValueOrDefault(name) != subject)
            return;
        End<T>(name, new APIException($"[NativeAPI] {name}: the host doesn't answer."));
    }
}
