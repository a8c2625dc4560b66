using System.IO.Pipes;
using System.Net.Sockets;
using Tovana.Desktop.Host;

namespace Tovana.Desktop;

/// <summary>A child clicks more than once. The second start only brings the window to the front that is open already.</summary>
public sealed class SecondStart : IDisposable
{
    /// <summary>The variable with which a desktop allows a program to come to the front.</summary>
    public const string Permission = "XDG_ACTIVATION_TOKEN";

    /// <summary>In milliseconds, and how often: on a busy computer the other one needs a moment until it listens again.</summary>
    private const int Patience = 500, MostCalls = 10;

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

    /// <summary>
    /// Takes the data folder for this start. False when another one has it: then that was told. Where nothing can be written there is nothing to take, and
    /// only the other one itself can say that it is there.
    /// </summary>
    public static bool IsFirst(string folder, out IDisposable? taken)
    {
        var isTaken = true;
        taken = null;
        // A scanner may have read the lock at just this moment: then nobody answers, and soon it is free.
        for (var i = 0; i < MostCalls && isTaken && taken is null; i++)
        {
            isTaken = !FolderLock.TryTake(folder, out taken);
            if (taken is null && Tell(folder))
                return false;
        }
        return !isTaken;
    }

    /// <summary>Tells the app that is open; false when there is none, or when it doesn't listen.</summary>
    public static bool Tell(string folder) => Call(NameOf(folder));

    public void Dispose()
    {
        _isOver = true;
        // Waiting ends only when somebody comes.
        if (_listener.IsAlive)
            Call(_name);
    }

    private static bool Call(string name)
    {
        try
        {
            using var pipe = new NamedPipeClientStream(".", name, PipeDirection.Out, PipeOptions.CurrentUserOnly);
            pipe.Connect(Patience);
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
