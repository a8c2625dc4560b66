namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>What a small finger does that only taps.</summary>
internal static class Fingertip
{
    /// <summary>So far it trembles. Whoever moves it farther carries, draws or paints.</summary>
    public const float Tremble = 50;

    /// <summary>Waits until it comes up; true when it has only touched.</summary>
    public static async Task<bool> HasTapped(this Input input, CancellationToken token)
    {
        var (start, isTap) = (input.Position, true);
        do
        {
            await Wait.NextFrame(token);
            isTap &= Vector2.Distance(start, input.Position) < Tremble;
        }
        while (input.IsDown());
        return isTap;
    }
}
