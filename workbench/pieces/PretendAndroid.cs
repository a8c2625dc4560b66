using System.Globalization;

namespace Tovana.SchoolDebug.Pieces;

/// <summary>A device that tells what it is asked for, and keeps who wants to hear from it.</summary>
public sealed class PretendAndroid(Action<string> tell) : IAndroidSystem, IAndroidObject
{
    private readonly Dictionary<string, AndroidCallback> _listeners = [];

    public IAndroidObject CurrentActivity => this;

    public int ScreenOrientation { get; set; } = UIOrientationType.LandscapeLeft;

    /// <summary>Tells the app something by itself.</summary>
    public void Say(string to, params object?[] news) => _listeners[to].onComplete(news);

    public void Call(string method, params object?[] arguments)
    {
        if (arguments is [.., AndroidCallback listener])
            _listeners[method] = listener;
        else
            tell(string.Create(CultureInfo.InvariantCulture, $"{method}({string.Join(", ", arguments)})"));
    }

    public T Call<T>(string method, params object?[] arguments)
    {
        Call(method, arguments);
        return default!;
    }
}
