/*
 * Carries requests to the server and finds the request for each answer by a key. Request stamps
 * the record, stores it in _requests, opens a question in _pending and lets the binding send it in
 * the next frame. RequestSchoolAPICallback looks the record up, writes the answer into it and
 * settles the question.
 */
namespace Tovana.Common.Script.Manager.API;

/// <content>Requests to the server.</content>
public abstract partial class AbstractNativeAPI
{
    private readonly Dictionary<string, APIData> _requests = [];

    public Observable<APIData> GETRequest(APIData apiData) => Request(RequestMethodType.Get, apiData, NativeGETRequest);
    public Observable<APIData> PostRequest(APIData apiData) => Request(RequestMethodType.Post, apiData, NativePostRequest);
    public Observable<APIData> PutRequest(APIData apiData) => Request(RequestMethodType.Put, apiData, NativePutRequest);
    public Observable<APIData> DeleteRequest(APIData apiData) => Request(RequestMethodType.Delete, apiData, NativeDeleteRequest);

    /// <summary>The server's answer. The record that was sent takes it; anything but "SUCCESS" is a failure.</summary>
    protected void RequestSchoolAPICallback(SchoolAPIReceivedData answer)
    {
        if (!_requests.TryGetValue(answer.requestKey, out var request))
            return;
        // The answer overwrites the body that was sent, on failure, too, so sending again takes a
        // new record.
        request.jsonData = answer.apiResponse;
        request.IsSuccess = answer.appResult == SchoolAPIReceivedData.Success;
        if (request.IsSuccess)
            _pending.Answer(answer.requestKey, request);
        else
            _pending.Fail<APIData>(answer.requestKey, new APIException($"[NativeAPI] ReceiveFromNative :: {answer.requestKey} state -> {answer.appResult}"));
    }

    private Subject<APIData> Request(string method, APIData apiData, Action<APIData> send)
    {
        var key = $"{method}-{++_requestKeyIndex}-{Guid.NewGuid()}";
        (apiData.requestMethod, apiData.requestKey) = (method, key);
        _requests[key] = apiData;
        var answer = _pending.Ask<APIData>(key, ServerPatience);
        // Listens only for the end, to drop the record; a later answer with this key is then
        // ignored.
        answer.Subscribe(static _ => { }, static _ => { }, _ => _requests.Remove(key));
        // Put off so that the caller can subscribe first: a Subject doesn't repeat an answer for
        // latecomers.
        NextFrameAction(() =>
        {
            try
            {
                send(apiData);
            }
            catch (Exception error)
            {
                Game.Log.Exception(error, $"[NativeAPI] {apiData.type}");
                _pending.Fail<APIData>(key, new APIException($"[NativeAPI] {key} could not be sent."));
            }
        });
        return answer;
    }
}
