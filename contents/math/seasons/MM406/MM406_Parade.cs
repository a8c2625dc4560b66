namespace Tovana.Contents.Math.MM406;

/// <summary>Lets friends cross the stage behind Bimo while he talks: one at a time, now this one, now that one.</summary>
public sealed class MM406_Parade : Component
{
    private const float LongestPause = 2;

    public MM406_DragActor[] friends = [];

    private bool _isOn;

    public void Begin()
    {
        _isOn = true;
        Run().Forget();
    }

    public void End()
    {
        _isOn = false;
        foreach (var friend in friends)
            friend.Node.IsSwitchedOn = false;
    }

    private async Task Run()
    {
        while (_isOn)
        {
            await Wait.Seconds(Game.Random.Range(0, LongestPause), Lifetime.Token);
            if (_isOn)
                await friends.ExPick().Cross(Game.Random.Range(MM406_DragActor.Front, MM406_DragActor.Back));
        }
    }
}
