namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>The finger that has just come down.</summary>
internal static class Fingertip
{
    /// <summary>Whoever moves it farther carries, draws or paints.</summary>
    private const float LongestWay = 40;

    /// <summary>Waits until it comes up; true when it has only touched.</summary>
    public static async Task<bool> HasTapped(this Input input, CancellationToken token)
    {
        var (start, isTap) = (input.Position, true);
        do
        {
            await Wait.NextFrame(token);
            isTap &= Vector2.Distance(start, input.Position) < LongestWay;
        }
        while (input.IsDown());
        return isTap;
    }
}
