using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.Speaking;

/// <summary>How speaking went in this lecture so far. Who wasn't understood twice running, or can't speak at all, chooses by touch until a word is understood.</summary>
internal sealed class SpeakingHabit : Component
{
    private const int Patience = 2;

    private int _misses;

    /// <summary>Whether the microphone was missing or not allowed. That may change; one that fails isn't tried again.</summary>
    private bool _isMissing;

    public bool PrefersCards => _misses >= Patience || !HasMicrophone;

    public bool HasMicrophone { get; set; } = true;

    /// <summary>That of the lecture that plays.</summary>
    public static SpeakingHabit Of(Node node) => (node.FindAbove<ShareData>()?.Node ?? node).GetOrAdd<SpeakingHabit>();

    public void Miss() => _misses++;

    /// <summary>Nobody could listen.</summary>
    public async Task LoseMicrophone()
    {
        HasMicrophone = false;
        _isMissing = !await IsAllowed();
    }

    /// <summary>Looks whether the microphone is there by now.</summary>
    public async Task<bool> FindMicrophone() => HasMicrophone |= _isMissing && await IsAllowed();

    /// <summary>What was understood makes up for all that wasn't.</summary>
    public void Understand() => _misses = 0;

    /// <summary>Who can't be heard at all knows it before the first question.</summary>
    protected override void OnCreate() => LookForMicrophone().Forget();

    private async Task LookForMicrophone()
    {
        if (!await IsAllowed())
            (HasMicrophone, _isMissing) = (false, true);
    }

    private static async Task<bool> IsAllowed() => await APIManager.Instance.CheckForAudioRecordPermission().FirstAsync();
}
