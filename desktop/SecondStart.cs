using System.IO.Pipes;
using System.Net.Sockets;

namespace Tovana.Desktop;

/// <summary>A child clicks more than once. The second start only brings the window to the front that is open already.</summary>
public sealed class SecondStart : IDisposable
{
    /// <summary>The variable with which a desktop allows a program to come to the front.</summary>
    public const string Permission = "XDG_ACTIVATION_TOKEN";

    /// <summary>In milliseconds: on a busy computer the other one needs a moment until it listens again. Where there may be no other, nobody waits that long.</summary>
    private const int Patience = 5000, ShortPatience = 500;

    private readonly string _name;
    private readonly Action<string> _happened;
    private readonly Thread _listener;
    private volatile bool _isOver;

    /// <summary>Listens for other starts with the same data folder, and tells of them on a thread of its own, with what allows them to be seen.</summary>
    public SecondStart(string folder, Action<string> happened)
    {
        (_name, _happened) = (NameOf(folder), happened);
        _listener = new Thread(Listen) { IsBackground = true, Name = nameof(SecondStart) };
        _listener.Start();
    }

    /// <summary>Tells the app that is open; false when there is none.</summary>
    /// <param name="folder">The data folder of both.</param>
    /// <param name="isSure">Whether there is one, though it may not listen yet.</param>
    public static bool Tell(string folder, bool isSure) => Call(NameOf(folder), isSure ? Patience : ShortPatience);

    public void Dispose()
    {
        _isOver = true;
        // Waiting ends only when somebody comes.
        if (_listener.IsAlive)
            Call(_name, ShortPatience);
    }

    private static bool Call(string name, int patience)
    {
        try
        {
            using var pipe = new NamedPipeClientStream(".", name, PipeDirection.Out, PipeOptions.CurrentUserOnly);
            pipe.Connect(patience);
            using var words = new StreamWriter(pipe);
            words.Write(Environment.GetEnvironmentVariable(Permission));
            return true;
        }
        catch (Exception error) when (error is TimeoutException || IsRefusal(error))
        {
            return false;
        }
    }

    /// <summary>Where pipes are files, there may be no place for one, or its name may be too long.</summary>
    private static bool IsRefusal(Exception error) => error is IOException or UnauthorizedAccessException or SocketException or ArgumentException;

    private static string NameOf(string folder) => $"tovana-{Fingerprint.Of(Path.GetFullPath(folder)):x16}";

    /// <summary>Waits for another start, and for what it has to say.</summary>
    private string Hear()
    {
        using var pipe = new NamedPipeServerStream(_name, PipeDirection.In, 1, PipeTransmissionMode.Byte, PipeOptions.CurrentUserOnly);
        pipe.WaitForConnection();
        using var words = new StreamReader(pipe);
        return words.ReadToEnd();
    }

    private void Listen()
    {
        try
        {
            while (!_isOver)
            {
                // Whoever comes as long as this one is open isn't heard: so it is closed before anything else happens.
                var permission = Hear();
                if (!_isOver)
                    _happened(permission);
            }
        }
        catch (Exception error) when (error is ObjectDisposedException || IsRefusal(error))
        {
            // Then nobody can tell, and the app does without.
        }
    }
}
