using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.Speaking;

/// <summary>How speaking went in this lecture so far. Who wasn't heard at all twice running, or can't speak, chooses by touch until something is heard.</summary>
internal sealed class SpeakingHabit : Component
{
    private const int Patience = 2;

    private int _silences;

    /// <summary>Whether the microphone was missing or not allowed. That may change; one that fails isn't tried again.</summary>
    private bool _isMissing;

    public bool PrefersCards => _silences >= Patience || !HasMicrophone;

    public bool HasMicrophone { get; set; } = true;

    /// <summary>That of the lecture that plays.</summary>
    public static SpeakingHabit Of(Node node) => (node.FindAbove<ShareData>()?.Node ?? node).GetOrAdd<SpeakingHabit>();

    /// <summary>Somebody has listened to the child, who has said something, or nothing.</summary>
    public void Listen(bool hasHeard) => _silences = hasHeard ? 0 : _silences + 1;

    /// <summary>Nobody could listen.</summary>
    public async Task LoseMicrophone()
    {
        HasMicrophone = false;
        _isMissing = !await IsAllowed();
    }

    /// <summary>Looks whether the microphone is there by now.</summary>
    public async Task<bool> FindMicrophone() => HasMicrophone |= _isMissing && await IsAllowed();

    /// <summary>Who can't be heard at all knows it before the first question.</summary>
    protected override void OnCreate() => LookForMicrophone().Forget();

    private async Task LookForMicrophone()
    {
        if (!await IsAllowed())
            (HasMicrophone, _isMissing) = (false, true);
    }

    private static async Task<bool> IsAllowed() => await APIManager.Instance.CheckForAudioRecordPermission().FirstAsync();
}
