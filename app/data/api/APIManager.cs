namespace Tovana.Common.Script.Manager.API;

/// <summary>The way to the host, and through it to the server.</summary>
public sealed partial class APIManager : MonoManager<APIManager, DontDestroyable>
{
    private AbstractNativeAPI? _nativeAPI;
    private bool _initObserve;

    private AbstractNativeAPI Host => _nativeAPI ?? throw new InvalidOperationException("The app has no host before its start.");

    public override void Reset()
    {
        _nativeAPI = Node.Get<AbstractNativeAPI>() ?? Game.Services.Find<HostBinding>()?.AddTo(Node) ?? Node.Add<DummyNativeAPI>();
        Host.Reset();
    }

    public override void Terminate() => _nativeAPI?.Terminate();

    /// <summary>Begins to listen to the host, once.</summary>
    public void InitObserve()
    {
        if (!_initObserve)
            Host.InitObserve();
        _initObserve = true;
    }

    /// <summary>Sends a request. One that failed is thrown, or given back without success; one that this child may not send gives null.</summary>
    private async Task<APIData?> Send(APIData request, Func<APIData, Observable<APIData>> send, bool useException = true)
    {
        if (!NetworkAPIUtils.IsCallableAPI(request))
            return null;
        try
        {
            return await send(request).FirstAsync();
        }
        catch (APIException) when (!useException)
        {
            return request;
        }
    }

    private Task<APIData?> Get(string type, string path) => Send(new APIData { type = type, path = path }, Host.GETRequest);

    /// <summary>The same for what is welcome whenever it comes: how long one waits for it is up to who asks.</summary>
    private Task<APIData?> GetList(string type, string path) =>
        Send(new APIData { type = type, path = path }, request => Host.GETRequest(request).IgnoreOnErrorResume());
}
