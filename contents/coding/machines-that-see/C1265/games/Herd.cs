namespace Tovana.Contents.Coding.C1265;

/// <summary>Some animals of one kind, with a sign that tells how many they are.</summary>
/// <param name="Question">The key of what asks for them.</param>
/// <param name="Sound">The key of what they say when they wake up, and how often.</param>
/// <param name="Place">All of them with their sign: grey as long as they sleep.</param>
/// <param name="Marker">Lies around the sign that is asked for.</param>
public sealed record Herd(IReadOnlyList<SkeletonRenderer> Animals, Node Sign, string Question, (string Key, int Times) Sound, SortingGroup Place, Node Marker)
{
    public void Sleep()
    {
        Marker.IsSwitchedOn = false;
        Place.Filter = PictureFilter.Grey;
        Act("sleep");
    }

    public void WakeUp()
    {
        Marker.IsSwitchedOn = false;
        Place.Filter = null;
        Act("idle");
        foreach (var animal in Animals)
            animal.State.PlayOnce("jump");
    }

    /// <summary>Lets one hear them, and ends with that.</summary>
    public async Task Call(CancellationToken token)
    {
        for (var i = 0; i < Sound.Times; i++)
            await Wait.Seconds(SoundLoader.PlaySfxFromKey(Sound.Key), token);
    }

    public void Point()
    {
        Marker.IsSwitchedOn = true;
        Marker.PopUp();
        Sign.Pulse(1.3f, times: 2);
        foreach (var animal in Animals)
            animal.Node.Pulse();
    }

    private void Act(string what)
    {
        foreach (var animal in Animals)
            animal.State.Set(0, what, loop: true);
    }
}
